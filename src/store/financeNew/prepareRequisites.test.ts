import { listSentFounders, prepareRequisites } from './prepareRequisites';

const EMPTY = { full_name: '', iin: '', document_type: '1' };
const OTHER = { ...EMPTY, full_name: 'Ким Анна' };

const account = {
  face: 'Омарова Айгерим',
  iin: '900412400123',
  director_birthdate: '12.04.1990',
  unknown: 'kept',
};

test('the director is sent as the first founder, and an empty founder isn’t sent', () => {
  const founders = [{ ...OTHER, isManagerFounder: true }, EMPTY, OTHER] as never;
  const sent = prepareRequisites({ ...account, founders }, '2', true);
  expect(sent).toMatchObject({ ...account, business_form: '2' });
  expect(sent.founders).toEqual([
    expect.objectContaining({
      full_name: 'Омарова Айгерим',
      iin: '900412400123',
      birth_date: '12.04.1990',
    }),
    OTHER,
  ]);
  expect(listSentFounders({ ...account, founders }).map(({ place }) => place)).toEqual([0, 2]);
  expect(sent.founders).not.toContainEqual(expect.objectContaining({ isManagerFounder: true }));
});

test('a first founder who isn’t the director is sent as entered', () => {
  const founders = [OTHER, { ...OTHER, isManagerFounder: false }] as never;
  expect(prepareRequisites({ ...account, founders }, '2', true).founders).toEqual(founders);
});

test('other shops send what the account holds', () => {
  expect(prepareRequisites(account, '1', false)).toEqual({ ...account, business_form: '1' });
});
