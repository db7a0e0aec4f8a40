type Item = { id: number; question: string; answer: string };
type Section = { id: number; header: string; items: Item[] };

const section = (id: number, header: string, items: [question: string, answer: string][]): Section => ({
  id,
  header,
  items: items.map(([question, answer], index) => ({ id: id * 100 + index + 1, question, answer })),
});

/** The help centre. */
export const helpSections: Section[] = [
  section(1, 'Orders', [
    [
      'How much time do I have to accept an order?',
      'Fifteen minutes. After that the order goes to another shop nearby, and your rating stays as it is the first time.',
    ],
    [
      'A flower is missing. May I replace it?',
      'Yes, by one of the same colour and value. Send the customer a photo first: most say yes within minutes.',
    ],
    [
      'The recipient does not answer the phone',
      'Call twice, ten minutes apart. Then ask the customer in the chat for another number or another time.',
    ],
  ]),
  section(2, 'Money', [
    [
      'When do I get paid?',
      'Every Monday for the orders that were delivered by Sunday night. Banks need up to two working days.',
    ],
    [
      'Where do I find my invoices?',
      'Open Menu, then Finances. You can send every invoice to your e-mail address.',
    ],
  ]),
  section(3, 'Catalogue', [
    [
      'What makes a good photo?',
      'Daylight, a plain wall and the whole bouquet in the picture. Leave some air around it, and no text.',
    ],
    [
      'Why is my product not shown?',
      'New products are looked at within a day. You see the state on the product’s card.',
    ],
    [
      'How do I hide a product for a while?',
      'Set its stock to 0. It comes back as soon as you raise the number.',
    ],
  ]),
];

export const helpItems = helpSections.flatMap(({ items }) => items);

/** What shops ask while they work on an order. */
export const orderHelp = helpSections[0].items.map(({ id, question, answer }) => ({
  id,
  title: question,
  text: answer,
}));

/** Articles that the marketplace recommends. */
export const helpArticles = [
  { id: 102, title: 'How to replace a flower without losing the customer' },
  { id: 301, title: 'Photos that sell: five minutes by the window' },
  { id: 201, title: 'When the money arrives' },
];
