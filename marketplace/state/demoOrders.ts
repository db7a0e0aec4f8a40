/*
 * Builds the demo orders of a flower shop, with times set relative to the present moment and
 * places, prices and phone numbers taken from the current country. Small helpers make product
 * lines, delivery windows and courier data; order() merges them with defaults, and the create
 * functions group the results by stage. These are functions rather than ready lists because the
 * clock and the country are read while they run. Two counters number the product lines and
 * reviews, so createDemoOrders resets both before it hands the whole factory to inEach.
 * createOldOrder can also be called alone and derives an archived order from its number.
 */
import { midnight, now, offset, toClock, toServerTime, todayInWords } from '../clock';
import { addressOf, country, inEach, localName, numberHere, price } from '../countries';
import { HERE } from '../here';
import type { Order, OrderFields, OrderProduct, OrderReview, QvDelivery } from './Order';
import { DEMO_SHOP } from './shops';

/**
 * All lengths of time here are in seconds, because they are added to now() and midnight(). A value
 * in milliseconds would be off by a factor of a thousand.
 */
const MINUTE = 60;
const HOUR = 60 * MINUTE;
const HALF_HOUR = 30 * MINUTE;
const FIVE_MINUTES = 5 * MINUTE;

/**
 * These are base numbers: order() passes them through numberHere before they reach floristId or
 * courierId. Compare them with a finished order only after the same conversion.
 */
const OLIVIA = 101;
const LEO = 103;
const NINA = 104;
const ALBA = 105;
const MARC = 106;

const picture = (name: string) => `${HERE}/pictures/${name}.svg`;

// What the shop sells

type Bouquet = [name: string, price: number, desc: string];

const BOUQUETS: Record<string, Bouquet> = {
  peony: ['Peony cloud', 74, '9 pink peonies, 5 white spray roses, eucalyptus, satin ribbon'],
  tulips: ['Twenty-five tulips', 39, '25 tulips in three colours, craft paper'],
  meadow: ['Summer meadow', 52, 'Cornflowers, chamomile, wild carrot, grasses'],
  roses: ['Red velvet', 89, '31 red roses, 60 cm, silk ribbon'],
  ranunculus: ['Butter ranunculus', 58, '15 ranunculus, craspedia, pistachio leaves'],
  orchid: ['White orchid in a pot', 46, 'Phalaenopsis with two stems, ceramic pot'],
  wreath: ['Door wreath', 42, 'Olive, dried oranges and lavender, 30 cm'],
  wedding: ['Bridal bouquet “Ivory”', 145, 'Garden roses, lisianthus, jasmine, silk'],
  dried: ['Dried flowers “Dune”', 48, 'Pampas grass, bunny tails, statice. Lasts a year'],
  sunflowers: ['Seven suns', 35, '7 sunflowers, greenery, craft paper'],
};

/**
 * Shared by every product line, whichever order it belongs to, so line ids do not repeat between
 * two resets. Only createDemoOrders sets it back to 0.
 */
let lastLine = 0;

/**
 * The sum is for the whole line, not for one piece, so callers multiply by the count themselves.
 * The first line after a reset gets id 1 and order_item_id 7001. An empty photo stays empty
 * instead of becoming a path, and more is spread last, so it can replace any value, including cnt.
 */
function line(type: number, name: string, photo: string, sum: number, more: Partial<OrderProduct> = {}) {
  lastLine += 1;
  const product: OrderProduct = {
    type,
    id: lastLine,
    order_item_id: 7000 + lastLine,
    name,
    photo: photo && picture(photo),
    cnt: 1,
    sum,
    code_nomenclature: [],
    ...more,
  };
  return product;
}

/**
 * The key must exist in BOUQUETS: the Record type accepts any string, but taking apart a missing
 * entry throws. A count in more affects both the sum and the line, so sunflowers with cnt 2 cost
 * price(35) * 2.
 */
const bouquet = (key: keyof typeof BOUQUETS, more: Partial<OrderProduct> = {}) => {
  const [name, euros, desc] = BOUQUETS[key];
  const page = `${HERE}/pages/${key}`;
  // The orchid is the one bouquet whose picture does not follow the bouquet-key pattern. Any other
  // new entry in BOUQUETS needs a picture named after its key.
  return line(1, name, key === 'orchid' ? 'plant-orchid' : `bouquet-${key}`, price(euros) * (more.cnt ?? 1), {
    desc,
    url_full: page,
    ...more,
  });
};
/**
 * The price given is for one piece: macarons at 12 with cnt 2 make a line of price(12) * 2.
 */
const extra = (name: string, photo: string, euros: number, cnt = 1) =>
  line(2, name, photo, price(euros) * cnt, { cnt });
/**
 * Has the same type as an extra, so only is_delivery tells the two apart. The empty photo name
 * leaves the line without a picture.
 */
const delivery = (euros = 9) => line(2, 'Delivery', '', price(euros), { is_delivery: 1 });
/**
 * Costs nothing, which is why priceOf leaves it out of the price details.
 */
const card = (message: string) => line(4, 'Gift card', 'bouquet-card', 0, { message });

// When it is wanted

type When = Pick<OrderFields, 'dt_from' | 'dt_to' | 'dt_type'>;

const WINDOW = 2;
const AGREE = 0;
const FASTEST = 1;

/**
 * Takes moments in seconds and gives them in the server's format. Every window passes through
 * here, so the two forms do not mix.
 */
const between = (from: number, to: number, type = WINDOW): When => ({
  dt_from: toServerTime(from),
  dt_to: toServerTime(to),
  dt_type: type,
});

/**
 * Days count from today, so onDay(1, 14) is tomorrow from 14:00 to 16:00, and a negative day lies
 * in the past.
 */
const onDay = (day: number, hour: number, hours = 2) =>
  between(midnight(day) + hour * HOUR, midnight(day) + (hour + hours) * HOUR);

/** Late in the evening what is still wanted today draws together before midnight, and keeps its order. */
const beforeMidnight = (start: number, minutes: number) =>
  Math.min(start, midnight(1) - HALF_HOUR + minutes * 6);

/** Some minutes from now. */
function within(minutes: number, length = 60, type = WINDOW): When {
  // Rounds to the nearest five minutes: at 10:02, 50 minutes from now is 10:52 and becomes 10:50.
  // Negative minutes are allowed and give orders whose time has already begun or passed.
  const wanted = Math.round((now() + minutes * MINUTE) / FIVE_MINUTES) * FIVE_MINUTES;
  // The latest start is 23:30 plus six seconds for each minute asked for, so 50 gives at most
  // 23:35 and 15 at most 23:31:30. Orders pushed against midnight therefore still sort by their
  // minutes.
  const start = beforeMidnight(wanted, minutes);
  // Only the start is held before midnight. A window of 60 minutes that starts at 23:35 ends at
  // 00:35 the next day, unlike one from today().
  return between(start, start + length * MINUTE, type);
}

/** Some minutes from now on the half hour. */
function today(minutes: number, hours = 2): When {
  // Rounds up, never down: at 10:10, 150 minutes from now is 12:40 and becomes 13:00.
  const wanted = Math.ceil((now() + minutes * MINUTE) / HALF_HOUR) * HALF_HOUR;
  // With negative minutes the start could fall on yesterday, for example today(-180) at 01:00, so
  // it is raised to today's midnight.
  const start = beforeMidnight(Math.max(wanted, midnight()), minutes);
  // The end is cut at 23:59 to stay within the day. Since the latest start moves by six seconds a
  // minute, minutes must stay below 290 or the window would have no length left; 240 still gives
  // 23:54 to 23:59.
  return between(start, Math.min(start + hours * HOUR, midnight(1) - MINUTE));
}

/**
 * The window from 10:00 to 20:00 is kept, but dt_type must come after the spread to replace the
 * WINDOW that onDay sets.
 */
const toBeAgreed = (day: number): When => ({ ...onDay(day, 10, 10), dt_type: AGREE });

// Who and where

type Home = [street: number, house: number, details: string];

/**
 * The first number is an index into the current country's streets, not a street number. Each
 * country needs an entry for every index used here, up to 9, because placeOf reads the coordinates
 * from it.
 */
const HOMES: Home[] = [
  [3, 14, 'Door 6, 3rd floor. The bell says “Larsen”'],
  [2, 52, 'Office 12, please leave it at the reception'],
  [6, 118, 'Staircase B, 7th floor'],
  [1, 21, 'Ground floor, blue door'],
  [9, 9, ''],
  [4, 30, 'Flat 4. Second bell from the top'],
  [7, 77, 'Nurses’ room, 2nd floor'],
  [5, 63, 'The dog is friendly'],
];

/**
 * The remainder of the id picks the home, so an order keeps its address from one call to the next.
 * Order 50416 leaves 0 when divided by 8 and gets the first home; adding or removing a home moves
 * nearly all orders.
 */
function placeOf(id: number) {
  const { cities, streets } = country();
  const [street, house, details] = HOMES[id % HOMES.length];
  const { lat, lng } = streets[street];
  return {
    city_name: cities[0].name,
    city_id: 1,
    region_name: cities[0].region,
    plain_address: `${cities[0].name}, ${addressOf(street, house)}`,
    address_details: details,
    address_geocode: JSON.stringify({ lat, lng }),
  };
}

/**
 * Overrides what placeOf fills in, since order() spreads the demo's own fields last. The city and
 * region remain; only the street address, its details and the coordinates are blanked.
 */
const NO_ADDRESS = { plain_address: '', address_details: '', address_geocode: '' };

const RECIPIENTS = ['Mia', 'Carmen', 'Noah', 'Lucía', 'Elena', 'Jonas', 'Marta', 'Aisha', 'Paula', 'Victor'];

/**
 * Rounds to two decimals, which also removes the tails of floating point products.
 */
const money = (amount: number) => Math.round(amount * 100) / 100;

/**
 * The text in priceOf names the 20% by hand, so a change here needs a change there too.
 */
const FEE = 0.2;

/**
 * Derives every amount from the product lines, so the total, the formula and the details agree.
 * Lines of 89, 0 and 9 give a sum of 98, a formula of 0.8 x 98, a fee of -19.6 and an income of
 * 78.4.
 */
function priceOf(products: OrderProduct[]) {
  const sum = products.reduce((total, product) => total + product.sum, 0);
  const income = money(sum * (1 - FEE));
  // Free lines such as the gift card would show up as empty amounts in the details. Leaving them
  // out does not change the total.
  const paid = products.filter((product) => product.sum > 0);
  return {
    sum,
    sum_income: income,
    sum_formula: {
      formula: `${1 - FEE} x ${sum}`,
      desc: [
        ...paid.map((product) => [1, product.sum, product.name]),
        [2, 1 - FEE, 'Marketplace fee of 20%'],
      ],
    },
    detailingTitle: 'Price details',
    detailing: [
      {
        name: 'Paid by the customer',
        amount: sum,
        details: paid.map((product) => ({ name: product.name, amount: product.sum })),
      },
      { name: 'Marketplace fee', amount: -money(sum * FEE) },
      { name: 'You receive', amount: income },
    ],
  };
}

/**
 * The open Record lets a demo carry any field of an order without declaring it. The price is that
 * a misspelt field name compiles and simply lands in fields.
 */
type Demo = Partial<Omit<Order, 'fields'>> & {
  /**
   * When left out, the order counts as anonymous: the name becomes Anonymous and anonim is set to
   * 1.
   */
  customer?: string;
  /** By the number of the chat's partner, the customer is the same person there. */
  customerId?: number;
  when: When;
  products: OrderProduct[];
} & Record<string, unknown>;

/**
 * Splits the demo into three: what the helpers use up, what sits beside fields on the order, and
 * the rest, which goes into fields. That rest is spread last, so whatever a demo names wins over
 * the defaults, the window, the address and the price. A new property that belongs beside fields
 * must be added to the second destructuring, or it ends up inside them.
 */
function order(id: number, demo: Demo): Order {
  // The fallback stays between 6000 and 6499, so order 50415 gets customer 6415. Demos with a chat
  // use 5000 plus the chat's number instead, as in 5011 for chat 11, and the two ranges do not
  // meet.
  const { customer = 'Anonymous', customerId = 6000 + (id % 500), when, products, ...rest } = demo;
  const { mobile, currency } = country();
  const { floristId, courierId, outsider, searchedSince, ...fields } = rest;
  // Several values follow from the id to vary the orders without extra data. Order 50416 gets a
  // rating of 4.6 from its last digit, and a portrait named after the customer's first name
  // because it is not divisible by three. An order without a customer should have an id divisible
  // by three, as 50415 has, or it will ask for a portrait of anonymous.
  return {
    shopId: numberHere(DEMO_SHOP),
    floristId: floristId && numberHere(floristId),
    courierId: courierId && numberHere(courierId),
    outsider,
    searchedSince,
    customerPhone: `${mobile}2${id}`,
    recipientPhone: `${mobile}3${id}`,
    fields: {
      id,
      type: 'crm',
      dt: now() - 3 * HOUR,
      status: 2,
      real_status: 0,
      deliverytype: 1,
      dt_offset: offset(),
      ...when,
      ...placeOf(id),
      ...priceOf(products),
      photo: products[0]?.photo ?? '',
      product: products[0]?.id,
      products,
      reviews: {},
      surcharge: [],
      user: customerId,
      custname: localName(customer),
      customer_rating: (4 + (id % 10) / 10).toFixed(1),
      customer_avatar: id % 3 ? picture(`portrait-${customer.split(' ')[0].toLowerCase()}`) : '',
      anonim: customer === 'Anonymous' ? 1 : 0,
      custphone: '',
      phone: '',
      firstname: localName(RECIPIENTS[id % RECIPIENTS.length]),
      receiverIsCustomer: false,
      currency,
      paid: 1,
      paytype: 'card',
      make_photo: id % 2,
      required_prevphoto: true,
      is_shop_can_edit_address_or_time: true,
      flowphoto_prev: '',
      flowphoto: '',
      shop_additional_info: '',
      info: '',
      time_to_accept: 180,
      ...fields,
    },
  };
}

// New orders

const justCame = () => ({ status: 1, dt: now() - 40 });

/**
 * Spreading justCame replaces the default status 2 with 1 and moves dt from three hours ago to 40
 * seconds ago. The order to be picked up has a pickup_code and no delivery line, and the pattern
 * repeats in the later groups.
 */
const createNew = () => [
  order(50416, {
    ...justCame(),
    customer: 'Harriet Lowe',
    is_marketplace: 1,
    when: within(50, 60, FASTEST),
    products: [bouquet('roses'), card('Forgive me. I will never again forget the date. T.'), delivery()],
    shop_additional_info: 'As fast as you can, please!',
    qvDelivery: courierService(),
  }),
  order(50415, {
    ...justCame(),
    when: today(150),
    products: [
      bouquet('peony'),
      extra('Glass vase', 'gift-vase', 18),
      extra('Macarons, 6 pcs', 'sweets-macarons', 12, 2),
      card('Happy birthday, Mum! We will call you at eight. Love, Ana and Luis'),
      delivery(),
    ],
    withoutRecipientNotify: 1,
  }),
  order(50414, {
    ...justCame(),
    customer: 'Bruno Keller',
    deliverytype: 4,
    pickup_code: '6152840',
    when: today(240, 1),
    products: [bouquet('sunflowers', { cnt: 2 })],
    receiverIsCustomer: true,
  }),
  order(50413, {
    ...justCame(),
    customer: 'Yara Nasser',
    when: toBeAgreed(1),
    conform_day_part: 2,
    products: [bouquet('ranunculus'), delivery()],
    ...NO_ADDRESS,
    info: 'She works from home and loves surprises.',
  }),
];

// Orders that the shop works on

const createAccepted = () => [
  order(50412, {
    customer: 'Emma Larsen',
    customerId: 5011,
    chat_id: 11,
    floristId: ALBA,
    when: onDay(1, 14),
    products: [bouquet('peony'), card('For the best aunt in the world'), delivery()],
    shop_additional_info: 'Could the ribbon be green instead of pink?',
  }),
  order(50410, {
    customer: 'Oskar Lind',
    floristId: MARC,
    when: within(70),
    products: [bouquet('meadow'), extra('Scented candle', 'gift-candle', 15), delivery()],
    surcharge: [
      { type: 'shop', status: 'new', is_deleted: '0', sum: price(12), currency: country().currency },
      { type: 'auto_delivery', status: 'paid', is_deleted: '0', sum: price(4), currency: country().currency },
    ],
    info: 'Ring twice, the bell is quiet.',
  }),
  order(50409, {
    customer: 'Ewa Nowak',
    floristId: ALBA,
    when: today(180),
    products: [
      bouquet('dried', {
        cnt: 3,
        is_code_nomenclature: 1,
        code_nomenclature: [{ id: 1, code: '0104601234567893215abcDEF' }],
      }),
      delivery(),
    ],
  }),
  order(50407, {
    customer: 'Ruth Delgado',
    floristId: MARC,
    when: within(-40),
    products: [bouquet('tulips'), delivery()],
    not_on_time: 1,
  }),
  order(50406, {
    customer: 'Hotel Mar Blau',
    when: onDay(1, 3, 1),
    products: [bouquet('wedding'), extra('Buttonhole', 'bouquet-buttonhole', 12, 4), delivery(25)],
    shop_additional_info: 'For the night photo shoot on the beach. Security knows.',
  }),
  order(50405, {
    customer: 'Simon Ward',
    when: onDay(1, 8),
    products: [bouquet('sunflowers'), delivery()],
    ...NO_ADDRESS,
  }),
  order(50404, {
    customer: 'Leonor Paz',
    when: onDay(2, 12),
    products: [bouquet('roses', { cnt: 2 }), delivery()],
    has_transfer_bid: 1,
  }),
  order(50397, {
    customer: 'Sofia Marín',
    customerId: 5014,
    chat_id: 14,
    deliverytype: 4,
    pickup_code: '4418203',
    when: onDay(3, 11),
    products: [bouquet('wreath')],
    receiverIsCustomer: true,
  }),
];

/**
 * Fills the preview photo alone; flowphoto keeps its empty default. Orders that went on without a
 * preview set flowphoto_prev_skipped instead.
 */
const photographed = (name: string) => ({ flowphoto_prev: picture(`bouquet-${name}`) });

/**
 * These keep the default status 2, the same as accepted orders. What sets them apart is a preview
 * photo or the mark that it was skipped, so each entry needs one of the two.
 */
const createAssembled = () => [
  order(50408, {
    customer: 'Daniel Ortega',
    customerId: 5013,
    chat_id: 13,
    floristId: ALBA,
    when: today(120),
    products: [bouquet('ranunculus'), delivery()],
    ...photographed('daniel'),
    photo_reaction: 1,
  }),
  order(50400, {
    customer: 'Greta Olsen',
    floristId: MARC,
    when: today(210),
    products: [bouquet('tulips', { cnt: 2 }), delivery()],
    ...photographed('greta'),
    photo_reaction: 2,
  }),
  order(50399, {
    customer: 'Ivan Petrov',
    deliverytype: 4,
    pickup_code: '7730914',
    when: today(90),
    products: [bouquet('orchid')],
    flowphoto_prev_skipped: 1,
    receiverIsCustomer: true,
  }),
  order(50382, {
    customer: 'Nadia Costa',
    floristId: ALBA,
    courierId: LEO,
    when: today(100),
    products: [bouquet('meadow'), delivery()],
    ...photographed('nadia'),
  }),
];

/**
 * Must reach order() as part of the demo to replace the default status 2.
 */
const IN_DELIVERY = { status: 4 };

/**
 * The delivering person is either one of the shop's couriers, by courierId, or an outsider with a
 * name and phone, which order() places beside fields. The pickup order has neither and carries its
 * own status 7.
 */
const createDelivered = () => [
  order(50398, {
    customer: 'Alan Brooks',
    status: 7,
    deliverytype: 4,
    pickup_code: '2095561',
    when: today(30),
    products: [bouquet('dried')],
    ...photographed('alan'),
    receiverIsCustomer: true,
  }),
  order(50387, {
    ...IN_DELIVERY,
    customer: 'Berta Roig',
    floristId: MARC,
    courierId: LEO,
    when: within(55),
    products: [bouquet('roses'), card('Ten years. Here is to the next ten!'), delivery()],
    ...photographed('berta'),
  }),
  order(50386, {
    ...IN_DELIVERY,
    customer: 'Kenji Mori',
    courierId: LEO,
    courier_left: 1,
    when: within(15),
    products: [bouquet('tulips'), extra('Chocolates', 'sweets-chocolates', 14), delivery()],
    ...photographed('kenji'),
    info: 'Please use the side entrance.',
  }),
  order(50385, {
    ...IN_DELIVERY,
    customer: 'Paula Rey',
    courierId: NINA,
    courier_left: 1,
    when: within(-20),
    products: [bouquet('peony'), delivery()],
    ...photographed('paula'),
    risk_of_delay: 1,
  }),
  order(50384, {
    ...IN_DELIVERY,
    customer: 'Studio Norte',
    outsider: { name: 'Taxi Miguel', phone: `+${country().mobile} 20-31-44` },
    when: today(60),
    products: [bouquet('meadow', { cnt: 4 }), delivery()],
    flowphoto_prev_skipped: 1,
  }),
  order(50383, {
    ...IN_DELIVERY,
    customer: 'Fatima Idrissi',
    courierId: OLIVIA,
    when: today(45),
    products: [bouquet('orchid'), delivery()],
    ...photographed('fatima'),
  }),
];

// Parcels

const toDate = (days: number) => toServerTime(midnight(days)).slice(0, 10);

/**
 * The argument sentIn counts days from today and may be negative; all other dates follow from it.
 * With 1 the parcel is sent tomorrow, arrives between days 3 and 5 and can be collected until day
 * 12. A track number appears only when real is above 10, so 11 gives 10114467215. The result
 * replaces the address from placeOf with one in the third city, while the post office stays in the
 * first.
 */
const parcel = (real: number, sentIn: number, more: Record<string, unknown> = {}) => ({
  deliverytype: 31,
  real_status: real,
  city_name: country().cities[2].name,
  plain_address: `${country().cities[2].name}, ${addressOf(12, 27)}`,
  delivery_settings: {
    transfer_type: 1,
    track_number: real > 10 ? `10${real}4467215` : '',
    date_send_to_post: toDate(sentIn),
    date_from: toDate(sentIn + 2),
    date_to: toDate(sentIn + 4),
    end_date_to_pickup: toDate(sentIn + 11),
    invoice_url: `${HERE}/pages/parcel-receipt`,
    barcode_url: `${HERE}/pages/parcel-label`,
    post_office: {
      address: `${country().cities[0].name}, ${addressOf(4, 14)}`,
      schedule: ['Mon-Fri 09:00-20:00', 'Sat 10:00-14:00'],
      lat: country().streets[4].lat,
      lng: country().streets[4].lng,
    },
    ...more,
  },
});

/**
 * The day in when and the second argument of parcel are kept equal, so the window and the sending
 * date tell the same story. Change them together.
 */
const createParcels = () => [
  order(50403, {
    customer: 'Marek Dvorak',
    when: onDay(1, 10, 8),
    products: [bouquet('dried')],
    ...parcel(0, 1),
  }),
  order(50402, {
    ...IN_DELIVERY,
    customer: 'Rosalía Vega',
    when: onDay(-2, 10, 8),
    products: [bouquet('wreath', { cnt: 2 })],
    flowphoto_prev_skipped: 1,
    ...parcel(11, -2),
  }),
  order(50401, {
    ...IN_DELIVERY,
    customer: 'Piet de Vries',
    when: onDay(-5, 10, 8),
    products: [bouquet('dried'), extra('Vase “Sand”', 'gift-sand', 22)],
    flowphoto_prev_skipped: 1,
    ...parcel(12, -5),
  }),
];

// The marketplace's own couriers

/** The offer that comes with an order: a courier may be asked for. */
function courierService(more: Partial<QvDelivery> = {}): QvDelivery {
  // Finds the first half hour that is at least 20 minutes away: 10:05 leads to 10:30, but 10:15
  // leads to 11:00.
  const start = Math.ceil((now() + 20 * MINUTE) / HALF_HOUR) * HALF_HOUR;
  // Slots follow each other without gaps. From a start of 11:00, slot 0 is 11:00 to 11:30 and slot
  // 4 is 13:00 to 13:30.
  const slot = (index: number) => ({
    from: toClock(start + index * HALF_HOUR),
    to: toClock(start + (index + 1) * HALF_HOUR),
  });
  // The spread of more is shallow: a caller that passes courierTime or courier replaces the whole
  // object and must give all the parts it needs.
  return {
    orderStatus: 0,
    isAvailable: true,
    isRejected: false,
    isUltraViolence: false,
    modalStatus: { rejected: false, notification: false },
    courierTime: {
      ...slot(0),
      // A getter, so the words are worked out on each reading rather than when the order is made.
      // Copying courierTime with a spread or through JSON would freeze them at that moment.
      get stringDate() {
        return todayInWords();
      },
    },
    deliveryIntervals: [0, 1, 2, 3, 4].map(slot),
    sum: { refund: price(8) },
    shopAddresses: [
      { id: 1, address: addressOf(0, 14) },
      { id: 2, address: addressOf(1, 31) },
    ],
    shopLandmark: 'Green awning beside the bakery',
    showCourierMap: false,
    countCourierInCity: 7,
    ...more,
  };
}

/**
 * Made anew for each order, so the name and phone fit the current country and no two orders share
 * one object.
 */
const createMario = () => ({
  name: localName('Mario Ferri'),
  phone: `${country().mobile}010203`,
  phone_extension: '214',
  qvRating: '4.8',
  way_of_moving_id: 20,
  status: 2,
  estimatedTime: '25 min',
});

/** An order that only the marketplace's couriers may deliver. */
const byMarketplace = (orderStatus: number, more: Partial<QvDelivery> = {}) => ({
  deliverytype: 5,
  qvDelivery: courierService({
    orderStatus,
    isUltraViolence: true,
    courier: createMario(),
    showCourierMap: orderStatus > 10,
    ...more,
  }),
});

/**
 * Both moments are in seconds and count from now. With paidIn 4 they lie 4 and 49 minutes ahead;
 * with -12 the first was 12 minutes ago and the last is 33 minutes ahead. The result is meant for
 * the second argument of byMarketplace, which puts it into qvDelivery.
 */
const waiting = (status: number, paidIn: number) => ({
  inShowWaiting: {
    status,
    paid_time_stamp: now() + paidIn * MINUTE,
    max_wait_time_stamp: now() + (paidIn + 45) * MINUTE,
    sum_by_minute: price(0.25),
  },
});

/**
 * Orders without a courier entry of their own get the one from createMario. The others replace
 * him, and the rejected order passes courier as undefined on purpose: a spread copies that too and
 * so removes him. The courier map shows only for an orderStatus above 10.
 */
const createByMarketplace = () => [
  order(50396, {
    customer: 'Lotte Maas',
    when: today(120),
    products: [bouquet('tulips'), delivery()],
    ...photographed('lotte'),
    ...byMarketplace(0, { courier: { status: 1 } }),
  }),
  order(50395, {
    customer: 'Enzo Ricci',
    when: today(200),
    products: [bouquet('meadow'), delivery()],
    ...photographed('enzo'),
    ...byMarketplace(-5, { courier: { status: 0 } }),
  }),
  order(50411, {
    customer: 'Marta Vidal',
    when: toBeAgreed(2),
    products: [bouquet('ranunculus'), delivery()],
    ...NO_ADDRESS,
    // Until the recipient has answered nobody is sent.
    ...byMarketplace(0, {
      courier: { status: 0 },
      courierTime: { from: '', to: '', stringDate: '' },
      deliveryIntervals: [],
    }),
  }),
  order(50394, {
    customer: 'Sara Wolff',
    when: today(90),
    products: [bouquet('peony'), delivery()],
    ...photographed('sara'),
    ...byMarketplace(15),
  }),
  order(50393, {
    customer: 'Adam Kowal',
    when: today(60),
    products: [bouquet('sunflowers'), delivery()],
    ...photographed('adam'),
    ...byMarketplace(20, waiting(10, 4)),
  }),
  order(50392, {
    customer: 'Julie Martin',
    when: today(60),
    products: [bouquet('ranunculus', { cnt: 2 }), delivery()],
    ...photographed('julie'),
    ...byMarketplace(20, waiting(20, -12)),
  }),
  order(50391, {
    ...IN_DELIVERY,
    customer: 'Hugo Blanc',
    courier_left: 1,
    when: within(25),
    products: [bouquet('roses'), delivery()],
    ...photographed('hugo'),
    ...byMarketplace(30),
  }),
  order(50390, {
    ...IN_DELIVERY,
    customer: 'Monika Berg',
    courier_left: 1,
    when: within(-50),
    products: [bouquet('orchid'), delivery()],
    ...photographed('monika'),
    ...byMarketplace(33),
  }),
  order(50389, {
    customer: 'Tomás Gil',
    when: today(80),
    products: [bouquet('meadow'), delivery()],
    ...photographed('tomas'),
    ...byMarketplace(-20, { courier: undefined, isRejected: true }),
    is_by_shop_delivery_flow: 1,
  }),
  order(50388, {
    customer: 'Anouk Petit',
    when: today(130),
    products: [bouquet('tulips'), delivery()],
    ...photographed('anouk'),
    is_delivery_by_shop: 1,
  }),
];

// Done and gone

let lastReview = 900;

/**
 * The result is keyed by its type, so a sender's and a receiver's review can be spread into one
 * object; two of the same type would leave only the last. Ids come from the shared counter and
 * start at 901 after a reset.
 */
const review = (
  type: OrderReview['type'],
  name: string,
  text: string,
  marks: Partial<OrderReview>,
): Partial<Record<OrderReview['type'], OrderReview>> => ({
  [type]: {
    id: (lastReview += 1),
    type,
    name: localName(name),
    dt: now() - 20 * HOUR,
    text,
    answer: '',
    ...marks,
  },
});

/**
 * Supplies when along with the status, so demos that spread it do not name a window themselves.
 * The delivered_time is 15:20 whatever the window, unless more replaces it.
 */
const done = (when: When, more: Record<string, unknown> = {}) => ({
  status: 3,
  when,
  delivered_time: toClock(midnight() + 15 * HOUR + 20 * MINUTE),
  ...more,
});

/**
 * Shared by many orders, so override it in a copy, as the order rated 4 does, and do not change it
 * in place.
 */
const RATED = { hasUserReview: 1, userReviewRating: 5 };

/**
 * Where a customer has a chat or a dispute, customerId is 5000 plus chat_id or disputeChatId. Keep
 * the pair in step, because the customer is the same person in the chat.
 */
const createDone = () => [
  order(50380, {
    ...done(today(-180)),
    customer: 'Clara Vives',
    courierId: NINA,
    products: [bouquet('tulips'), delivery()],
    ...photographed('clara'),
  }),
  order(50377, {
    ...done(onDay(-1, 18), RATED),
    customer: 'Tom Becker',
    customerId: 5015,
    chat_id: 15,
    courierId: LEO,
    products: [bouquet('roses'), card('Will you?'), delivery()],
    ...photographed('tom'),
    reviews: review('sender', 'Tom', 'She said yes!!! The roses were perfect.', {
      flow_rate: 5,
      compliance_rate: 5,
      shop_rate: 5,
      courier_rate: 4,
    }),
  }),
  order(50375, {
    ...done(onDay(-1, 12), RATED),
    customer: 'Erik Holm',
    products: [bouquet('meadow'), delivery()],
    ...photographed('erik'),
    ...byMarketplace(40),
  }),
  order(50371, {
    ...done(onDay(-1, 10), { ...RATED, userReviewRating: 4 }),
    customer: 'Ines Duarte',
    customerId: 5016,
    chat_id: 16,
    courierId: NINA,
    products: [bouquet('orchid'), delivery()],
    ...photographed('ines'),
    reviews: {
      ...review('sender', 'Ines', 'A healthy plant and good advice on how to keep it so.', {
        flow_rate: 5,
        shop_rate: 5,
        answer: 'Thank you, Ines! Write to us when it blooms again.',
      }),
      ...review('receiver', 'Carmen', 'What a lovely surprise on a Monday!', { flow_rate: 5 }),
    },
  }),
  order(50365, {
    ...done(onDay(-2, 16), RATED),
    customer: 'Grace Lindqvist',
    customerId: 5031,
    products: [bouquet('tulips'), delivery()],
    hasDispute: true,
    disputeState: 1,
    disputeChatId: 31,
  }),
  order(50318, {
    ...done(onDay(-4, 17), RATED),
    customer: 'Pavel Novak',
    customerId: 5032,
    products: [bouquet('peony'), delivery()],
    hasDispute: true,
    disputeState: 0,
    disputeChatId: 32,
    reviews: review('sender', 'Pavel', 'Late, but they made up for it.', { flow_rate: 4, courier_rate: 2 }),
  }),
];

/**
 * None of these sets a status, so they keep the default 2 of an accepted order. Only
 * has_client_refuse, was_transfered or refuse shows that they are lost, and code that reads the
 * status alone will not notice.
 */
const createMissed = () => [
  order(50381, {
    customer: 'Nils Aas',
    when: today(60),
    products: [bouquet('meadow'), delivery()],
    has_client_refuse: 1,
    refuse_type_reason: 'client',
    refuse_reason: 'The party was called off',
  }),
  order(50379, {
    customer: 'Kim Park',
    when: today(30),
    products: [bouquet('sunflowers'), delivery()],
    was_transfered: 1,
    refuse_reason: 'Not accepted in time, so another shop took it',
  }),
  order(50378, {
    customer: 'Dora Szabo',
    when: onDay(1, 12),
    products: [bouquet('wedding'), delivery()],
    refuse: 5,
    refuse_reason: 'No garden roses until next week',
  }),
  order(50376, {
    customer: 'Luca Conti',
    courierId: LEO,
    when: today(20),
    products: [bouquet('tulips'), delivery()],
    has_client_refuse: 1,
    refuse_reason: 'The recipient is out of town',
  }),
];

/**
 * Follows the order in which BOUQUETS is written. Adding or moving a bouquet changes what archived
 * orders contain.
 */
const KEYS = Object.keys(BOUQUETS);
/**
 * One below 50365, the next order written by hand. Raising it would bring that number into the
 * list twice.
 */
const NEWEST_OF_ARCHIVE = 50364;
const OLDEST_OF_ARCHIVE = 45_000;

/** One of the thousands of orders that are long done; chats and reviews speak of them. */
export function createOldOrder(id: number): Order | undefined {
  // Both ends belong to the archive; anything outside gives undefined, which callers must handle.
  // The id must be a whole number, since the remainders below serve as indexes.
  if (id > NEWEST_OF_ARCHIVE || id < OLDEST_OF_ARCHIVE) return undefined;
  // Spreads the archive at eight orders a day: 50364 to 50357 fall three days ago, 50356 four days
  // ago.
  const daysAgo = 3 + Math.floor((NEWEST_OF_ARCHIVE - id) / 8);
  const name = ['Alma Ruiz', 'Ben Fischer', 'Clara Neri', 'Dylan Hart', 'Elif Aydin', 'Frida Holm'][id % 6];
  // Remainders of the id choose everything, so the same number brings back the same customer,
  // bouquet and marks. Order 50364 is for Alma Ruiz at 15:00, with ranunculus and no review, as it
  // is divisible by three. Line and review ids come from the counters instead and differ from call
  // to call.
  return order(id, {
    ...done(onDay(-daysAgo, 9 + (id % 11)), RATED),
    customer: name,
    courierId: id % 2 ? LEO : NINA,
    floristId: id % 3 ? ALBA : MARC,
    products: [bouquet(KEYS[id % KEYS.length]), delivery()],
    ...photographed(`old-${id % 20}`),
    reviews:
      id % 3
        ? review('sender', name.split(' ')[0], '', { flow_rate: 3 + (id % 3), shop_rate: 4 + (id % 2) })
        : {},
  });
}

/**
 * Covers 50364 down to 50333. Keep it at 46 or less, because the 47th would be 50318, which
 * createDone already contains.
 */
const LISTED_OLD_ORDERS = 32;

/**
 * The filter removes the undefined that createOldOrder may return; with the present numbers none
 * occurs, as 50333 is well inside the archive.
 */
const createShopOrders = () => [
  ...createNew(),
  ...createAccepted(),
  ...createAssembled(),
  ...createDelivered(),
  ...createParcels(),
  ...createByMarketplace(),
  ...createDone(),
  ...createMissed(),
  ...Array.from({ length: LISTED_OLD_ORDERS }, (_, index) =>
    createOldOrder(NEWEST_OF_ARCHIVE - index),
  ).filter((found) => found !== undefined),
];

/**
 * The counters are reset once, before inEach, so a repeated call numbers its lines and reviews
 * from the start again. If the factory runs several times within one call, the numbers go on and
 * stay distinct. Pass the function itself, not its result, so that the country is read during each
 * run.
 */
export function createDemoOrders(): Order[] {
  lastLine = 0;
  lastReview = 900;
  return inEach(createShopOrders);
}
