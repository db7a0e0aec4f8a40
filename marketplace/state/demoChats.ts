import { now } from '../clock';
import { country, inEach, localName, numberHere } from '../countries';
import { HERE } from '../here';
import type { Chat, Message, Person } from './Chat';
import { DEMO_SHOP, NEW_SHOP } from './shops';

const HOUR = 60;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;

const picture = (name: string) => `${HERE}/pictures/${name}.svg`;

const describeDirector = (): Person => {
  const id = numberHere(101);
  return { id, type: 'manager', name: country().staff[0], photo: picture(`portrait-${id}`) };
};
const BOT: Person = { id: 9000, type: 'bot', name: 'BOT', isFB: true };

const SUPPORT: Person = {
  id: 9001,
  type: 'admin',
  name: 'Marta Quill',
  photo: picture('portrait-marta'),
  isFB: true,
};

/** The people behind the support's chat, as the shop's settings list them. */
export const supportManagers = [{ id: SUPPORT.id, name: SUPPORT.name, avatar: SUPPORT.photo }];

export const TICKET_INFO: Person = { id: 9002, type: 'ticket', name: '' };

/** Minutes ago, who spoke ("shop" or the chat's partner) and what; a picture's name begins with "bouquet-". */
type Line = [ago: number, who: 'shop' | 'they', text: string];

let lastID = 0;

const firstNameOf = (name: string) => name.split(' ')[0];

/** The demo's customers and its director call each other by the names that they have here. */
const withLocalNames = (text: string) =>
  text
    .replaceAll('Olivia', firstNameOf(country().staff[0]))
    .replace(/\b(Emma|Daniel|Pavel)\b/g, (name) => firstNameOf(localName(name)));

function toMessage([ago, who, said]: Line, partner: Person): Message {
  const user = who === 'shop' ? describeDirector() : partner;
  const isPicture = said.startsWith('bouquet-');
  const text = withLocalNames(said);
  return {
    message_id: (lastID += 1),
    type: isPicture ? 'image' : 'text',
    text: isPicture ? picture(text) : text,
    date: ago * 60 - now(),
    sender_type: user.type,
    user,
  };
}

type Demo = Partial<Omit<Chat, 'recent' | 'earlier'>> & { lines: Line[]; earlierLines?: Line[] };

/** Lines are written down as they were spoken, the newest last. */
function chat(id: number, partner: Person, { lines, earlierLines = [], ...more }: Demo): Chat {
  const toMessages = (list: Line[]) => list.map((line) => toMessage(line, partner)).reverse();
  return {
    id,
    shopId: numberHere(DEMO_SHOP),
    type: 'shop_client',
    partner,
    orders: [],
    canArchive: false,
    isArchived: false,
    isOpen: false,
    unread: 0,
    doubts: 0,
    replies: ['Thank you!', 'Perfect, that suits me.', 'You are very kind.'],
    earlier: toMessages(earlierLines),
    recent: toMessages(lines),
    ...more,
  };
}

const customer = (id: number, name: string, hasPhoto = true): Person => ({
  id: 5000 + id,
  type: 'client',
  name: localName(name),
  ...(hasPhoto && { photo: picture(`portrait-${name.split(' ')[0].toLowerCase()}`) }),
});

const createOfficeChats = (): Chat[] => [
  chat(1, SUPPORT, {
    type: 'shops',
    unread: 1,
    ticket: { ticket_id: 7301, status: 'answered' },
    lines: [
      [2 * DAY, 'shop', 'Hello! Can we offer same-day delivery after 8 p.m. on Fridays?'],
      [2 * DAY - 9, 'they', 'Hello Olivia! Yes: open Menu, then Working hours, and extend Friday.'],
      [2 * DAY - 12, 'shop', 'Found it, thank you.'],
      [5 * HOUR, 'they', 'Your Friday hours are live now. Customers can order until 10 p.m.'],
    ],
    replies: [
      'Thanks for writing. I am looking into it right now.',
      'I have checked this for you: everything is set up correctly on our side.',
      'I have passed it on to our delivery team and will come back to you today.',
    ],
  }),
  chat(2, BOT, {
    type: 'shop_bots',
    unread: 2,
    lines: [
      [3 * DAY, 'they', 'Your payout for last week is on its way. It arrives within two working days.'],
      [DAY + 3 * HOUR, 'they', 'You have a new five-star review. “The ranunculus lasted ten days!”'],
      [
        4 * HOUR,
        'they',
        'Peonies are what customers search for most this week. Do you have them in your catalogue?',
      ],
      [50, 'they', 'Tomorrow is a busy day: five orders are planned before noon.'],
    ],
  }),
  chat(3, SUPPORT, {
    type: 'shops',
    shopId: numberHere(NEW_SHOP),
    lines: [[20, 'they', 'Welcome! If a registration step is unclear, write here and we will help you.']],
    replies: ['Happy to help! Which step are you at?', 'Try it once more now, please. It should work.'],
  }),
  chat(4, BOT, {
    type: 'shop_bots',
    shopId: numberHere(NEW_SHOP),
    lines: [[25, 'they', 'Your shop is almost ready. Complete the steps on the first tab to open it.']],
  }),
];

const WEEKLY: [question: string, answer: string][] = [
  ['Good morning! The usual three vases for Friday, please.', 'With pleasure. Shall we go with eucalyptus?'],
  ['Something yellow this week? The weather is grey enough.', 'Ranunculus and craspedia it is!'],
  [
    'Could you come before nine? We open earlier on Friday.',
    'Of course, we will be there at half past eight.',
  ],
  ['Our guests keep asking about the blue ones.', 'That is delphinium. I will put in some more.'],
  ['One vase broke, two are enough this time.', 'No problem, we will bring you a new one.'],
];

/** The café orders every week and so has a long history. */
const weeklyLines = (fromWeek: number, weeks: number): Line[] =>
  Array.from({ length: weeks }, (_, index) => fromWeek + weeks - index).flatMap((week) => {
    const [question, answer] = WEEKLY[week % WEEKLY.length];
    return [
      [week * WEEK, 'they', question],
      [week * WEEK - 25, 'shop', answer],
    ] satisfies Line[];
  });

const createCustomerChats = (): Chat[] => [
  chat(11, customer(11, 'Emma Larsen'), {
    orders: [50412],
    unread: 2,
    lines: [
      [95, 'they', 'Hi! I ordered the peony bouquet for my sister. Is it still possible to change the card?'],
      [88, 'shop', 'Hi Emma! Sure, we have not written it yet. What should it say?'],
      [14, 'they', '“For the best aunt in the world, from Mia and Noah”'],
      [13, 'they', 'And could the ribbon be green instead of pink?'],
    ],
    replies: [
      'Wonderful, thank you so much!',
      'She will be at home from two o’clock.',
      'You are saving my day. I will tell everyone about your shop!',
    ],
  }),
  chat(12, customer(12, 'Café Lumen', false), {
    lines: weeklyLines(0, 10),
    earlierLines: weeklyLines(10, 23),
    replies: [
      'Great, see you on Friday!',
      'Coffee is on us, as always.',
      'The yellow ones were a hit, by the way.',
    ],
  }),
  chat(13, customer(13, 'Daniel Ortega'), {
    orders: [50408],
    unread: 1,
    lines: [
      [3 * HOUR, 'shop', 'Hello Daniel, your bouquet is ready. What do you think?'],
      [3 * HOUR - 1, 'shop', 'bouquet-daniel'],
      [2 * HOUR, 'they', 'Wow, that is even nicer than in the picture! Please go ahead.'],
    ],
    replies: ['Fantastic!', 'Please ask the courier to ring twice, the bell is quiet.'],
  }),
  chat(14, customer(14, 'Sofia Marín'), {
    orders: [50397],
    unread: 1,
    lines: [
      [4 * HOUR, 'they', 'Do you also make wreaths for front doors?'],
      [4 * HOUR - 6, 'shop', 'We do! Dried flowers or fresh greens?'],
      [170, 'they', 'Something like this, only smaller'],
      [169, 'they', 'bouquet-wreath'],
    ],
    replies: [
      'About 30 centimetres would be perfect.',
      'Saturday is fine. Can I pick it up?',
      'Great, see you then!',
    ],
  }),
  chat(15, customer(15, 'Tom Becker', false), {
    orders: [50377],
    canArchive: true,
    lines: [
      [DAY + 2 * HOUR, 'they', 'She said yes!!! The roses were perfect. Thank you for the rush!'],
      [DAY + HOUR, 'shop', 'Congratulations to you both! We are so happy for you.'],
    ],
    replies: ['We will come back for the wedding flowers!', 'It is in June. Do you have peonies then?'],
  }),
  chat(16, customer(16, 'Ines Duarte'), {
    orders: [50371],
    canArchive: true,
    lines: [
      [DAY + 6 * HOUR, 'they', 'How do I care for the orchid?'],
      [DAY + 5 * HOUR, 'shop', 'A bright place without direct sun, and a short bath once a week.'],
      [DAY + 5 * HOUR - 3, 'they', 'Got it, thanks!'],
    ],
  }),
];

const dispute = (orderID: number, outcome: string, more = {}) => ({
  order_id: orderID,
  closed: '0',
  shop_agreed: '0',
  shop_solved: '0',
  deliver: '0',
  client_solved: '0',
  outcomeInt: outcome,
  cash: false,
  ...more,
});

/** What the marketplace writes when a customer contests an order. */
function openDispute(found: Chat, ago: number, reason: string, wish: string, comment: string): Chat {
  const message: Message = {
    ...toMessage([ago, 'they', ''], BOT),
    type: 'dispute',
    text: [
      { header: 'Reason', desc: reason },
      { header: 'What the customer asks for', desc: wish },
    ],
    gallery_header: 'Photos of the customer',
    gallery: [picture('bouquet-tired'), picture('bouquet-tired-close')],
    dispute_text: 'Please answer within 24 hours. You can talk to the customer here.',
    comment,
  };
  found.recent.push(message);
  found.dispute = { ...found.dispute, comment };
  return found;
}

const createDisputes = (): Chat[] => [
  openDispute(
    chat(31, customer(31, 'Grace Lindqvist'), {
      type: 'dispute',
      orders: [50365],
      dispute: dispute(50365, '1'),
      unread: 1,
      lines: [[35, 'they', 'Hello, the tulips were hanging their heads after one evening. Can you help?']],
      replies: ['Thank you for taking it seriously.', 'Tomorrow afternoon would work for me.'],
    }),
    40,
    'The flowers wilted on the first day',
    'A new bouquet',
    'They looked tired when they arrived. I put them into water at once.',
  ),
  openDispute(
    chat(32, customer(32, 'Pavel Novak', false), {
      type: 'dispute',
      orders: [50318],
      dispute: dispute(50318, '3', { shop_agreed: '1' }),
      lines: [
        [2 * DAY, 'they', 'The bouquet came two hours after the party had started.'],
        [2 * DAY - 15, 'shop', 'We are very sorry, Pavel. You get the delivery fee back.'],
        [2 * DAY - 30, 'they', 'Fair enough.'],
      ],
    }),
    2 * DAY + 10,
    'The delivery was late',
    'A part of the money back',
    'Everybody had already seen the cake without flowers.',
  ),
  openDispute(
    chat(33, customer(33, 'Rosa Vidal'), {
      type: 'dispute',
      orders: [50357],
      dispute: dispute(50357, '7'),
      doubts: 1,
      lines: [[DAY, 'they', 'The card was missing. Could you make up for it with something small?']],
    }),
    DAY + 5,
    'A part of the order was missing',
    'A compliment from the shop',
    'The bouquet itself is lovely.',
  ),
  openDispute(
    chat(34, customer(34, 'Omar Haddad'), {
      type: 'dispute',
      orders: [50349],
      dispute: dispute(50349, '0'),
      lines: [[3 * DAY, 'they', 'I am not sure what would be fair. What do you suggest?']],
    }),
    3 * DAY + 5,
    'Another colour than ordered',
    '',
    '',
  ),
];

const SHORT_TALKS: [question: string, answer: string][] = [
  ['Is the vase included?', 'It is, with a care card.'],
  ['Can I pay when I pick it up?', 'Yes, in cash or by card.'],
  ['The hydrangea is still going strong!', 'That makes our day. Thank you!'],
  ['Do you deliver to the hospital?', 'Every day until six. Just give us the ward.'],
  ['Which flowers are safe for cats?', 'Roses, snapdragons and freesias are a good choice.'],
];

const REGULARS =
  'Alma Ruiz,Ben Fischer,Clara Neri,Dylan Hart,Elif Aydin,Frida Holm,Gael Pons,Hana Sato,Igor Lis,Julia Brandt,' +
  'Kaan Demir,Lena Vogt,Mateo Gil,Nora Quist,Omar Haddad,Petra Zeman,Quentin Roy,Rosa Vidal,Sam Doyle,Tilda Berg';

/** Enough finished talks for a second and a third page. */
const createRegulars = (): Chat[] =>
  REGULARS.split(',').map((name, index) => {
    const [question, answer] = SHORT_TALKS[index % SHORT_TALKS.length];
    const ago = (index + 2) * DAY + index * 47;
    return chat(51 + index, customer(51 + index, name, index % 3 > 0), {
      orders: [50340 - index * 7],
      canArchive: true,
      // The last few have been put away already.
      isArchived: index >= 16,
      lines: [
        [ago, 'they', question],
        [ago - 8, 'shop', answer],
      ],
    });
  });

export function createDemoChats(): Chat[] {
  lastID = 0;
  return inEach(() => [
    ...createOfficeChats(),
    ...createCustomerChats(),
    ...createDisputes(),
    ...createRegulars(),
  ]);
}
