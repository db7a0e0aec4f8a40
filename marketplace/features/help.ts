import { fail, ok, type Feature } from '../api';
import { helpItems, helpSections } from '../state/help';

/** The sections with the questions in which the text occurs. */
const find = (text: string) =>
  helpSections
    .map(({ id, header, items }) => ({
      id,
      header,
      questions: items
        .filter(({ question, answer }) => `${question} ${answer}`.toLowerCase().includes(text.toLowerCase()))
        .map(({ id: questionID, question }) => ({ id: questionID, question })),
    }))
    .filter(({ questions }) => questions.length > 0);

export const help: Feature = (api) => {
  api.post('main', 'faq/index/', () => ok(find('')));
  api.post('main', 'faq/find/', ({ text }) => ok(find(text('q'))));
  api.post('main', 'faq/view/', ({ number }) => {
    const item = helpItems.find(({ id }) => id === number('id'));
    return item ? ok(item) : fail('This article is gone');
  });
  api.post('main', 'faq/setUseful/', () => ok());
};
