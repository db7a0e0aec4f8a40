import { now } from '../clock';
import { BLOOM } from '../clips/bloom';
import { country, inEach, numberHere, price } from '../countries';
import { HERE } from '../here';
import { keep } from '../keep';
import { CENTIMETRES, DAYS, groupOf, KILOGRAMS, PIECES } from './productForm';
import { DEMO_SHOP } from './shops';

export type Photo = { id: number; path: string };

/** A product as apps get it, but for what is worked out when it is sent. Form fields keep their own names. */
export type Product = {
  id: number;
  shopId: number;
  type: number;
  range_group_id: number;
  /** 1: regular, 2: ready-made, 3: an addition to other items. */
  product_type: number;
  name: string;
  cost: string;
  discount: string;
  images: Photo[];
  video: { url: string; preview_url: string; moderation_status: number; ban_reason?: string } | [];
  catalog_availability: { available: boolean; updated_at: number };
  /** A text, "0" when it is sold out; empty for what is made to order. */
  availability_count: string;
  starred: boolean;
  rented: boolean;
  /** 0: being looked at, 1: approved, 2: refused, 3: the shop is closed, 4: the shop is being looked at. */
  moderation_status: number;
  not_approved_reason: { reason: string; description: string } | null;
  need_confirmation: boolean;
  confirmation_ts: number | null;
  calc_rating: number;
  [field: string]: unknown;
};

const DAY = 24 * 60 * 60;
const hours = (val: number) => ({ val: String(val), measure: 8 });
const days = (val: number) => ({ val: String(val), measure: DAYS });
const cm = (val: number) => ({ val: String(val), measure: CENTIMETRES });

let photoId = 1;
export const photo = (path: string): Photo => ({ id: photoId++, path });

const photos = (kind: string, id: number, count: number) =>
  Array.from({ length: count }, (_, index) => photo(`${HERE}/pictures/${kind}-${id}-${index + 1}.svg`));

/** The first product's number. Every next one is newer. */
const FIRST = 5001;

const statisticsOf = (id: number) => {
  const views = 140 + ((id * 7919) % 1900);
  const orders = Math.round(views / (14 + (id % 23)) / 2);
  return {
    views_in_catalog: views * 6,
    views_of_product: views,
    orders,
    conversion: Math.round((orders / views) * 1000) / 10,
  };
};

type More = Partial<Product> & { photos?: number };

/** Product number, kind of pictures and type of product come first; `more` is what sets it apart. */
function make(id: number, kind: string, type: number, name: string, cost: number, more: More = {}): Product {
  const { photos: count = 4, ...rest } = more;
  return {
    id,
    shopId: numberHere(DEMO_SHOP),
    type,
    range_group_id: groupOf(type),
    product_type: 1,
    name,
    cost: String(price(cost)),
    discount: '',
    currency: country().currency,
    images: photos(kind, id, count),
    video: [],
    catalog_availability: { available: true, updated_at: now() - ((id * 13) % 90) * DAY },
    availability_count: String(4 + (id % 9)),
    starred: false,
    rented: false,
    moderation_status: 1,
    not_approved_reason: null,
    need_confirmation: false,
    confirmation_ts: null,
    calc_rating: 60 + ((id * 37) % 40),
    statistics: statisticsOf(id),
    is_delivery_post: false,
    shipment_time: hours(2),
    ...rest,
  };
}

type Flowers = Record<string, number>;

const consistOf = (parts: Flowers) =>
  Object.entries(parts).map(([name, quantity]) => ({ name, quantity: String(quantity), measure: PIECES }));

const COLORS = { red: 1, pink: 2, peach: 3, yellow: 4, green: 5, blue: 6, purple: 7, white: 10, mixed: 11 };

const flowers =
  (type: number) =>
  (
    id: number,
    name: string,
    cost: number,
    color: keyof typeof COLORS,
    parts: Flowers,
    description: string,
    more?: More,
  ) =>
    make(id, 'bouquet', type, name, cost, {
      consist: consistOf(parts),
      description,
      color: COLORS[color],
      width: cm(25 + (id % 12)),
      height: cm(35 + (id % 15)),
      filter_tag: [1, 4 + (id % 5)],
      recommendation: 'Trim the stems every second day and keep the vase out of the sun.',
      ...more,
    });

const bouquet = flowers(101);
const box = flowers(102);
const roses = flowers(201);

const clip = (id: number, moderation_status: number, ban_reason?: string) => ({
  url: BLOOM,
  preview_url: `${HERE}/pictures/bouquet-${id}-1.svg`,
  moderation_status,
  ban_reason,
});

const madeHere = () => ({ manufacturer_country: country().id, is_shop_produced_product: 1 });
const sweet = (kilocalories: number, proteins: number, fats: number, carbohydrates: number) => ({
  kilocalories: String(kilocalories),
  proteins: String(proteins),
  fats: String(fats),
  carbohydrates: String(carbohydrates),
  nds: 2,
  ...madeHere(),
});
const kg = (val: string) => ({ volume: { val, measure: KILOGRAMS } });

const HIDDEN = { available: false, updated_at: now() - 3 * DAY };

const createProducts = (): Product[] =>
  [
    make(FIRST, 'gift', 0, 'Greeting card, written by hand', 3, {
      photos: 1,
      product_type: 3,
      availability_count: '60',
    }),
    make(FIRST + 1, 'gift', 0, 'Glass vase, 25 cm', 14, {
      photos: 1,
      product_type: 3,
      availability_count: '9',
    }),
    make(FIRST + 2, 'sweets', 0, 'Bar of dark chocolate', 5, {
      photos: 1,
      product_type: 3,
      availability_count: '0',
    }),
    make(FIRST + 3, 'plant', 301, 'Monstera in a clay pot', 38, {
      height: cm(70),
      description: 'A calm giant for a bright corner. Comes with a saucer and a card about its habits.',
      watering_frequency: { val: '1', measure: 21 },
      is_plant_transplanted: true,
    }),
    make(FIRST + 4, 'plant', 301, 'String of hearts', 19, {
      photos: 3,
      height: cm(20),
      description: 'Trails down a shelf and forgives holidays.',
      watering_frequency: { val: '3', measure: 22 },
      discount: '10',
    }),
    make(FIRST + 5, 'plant', 301, 'Little olive tree', 45, {
      height: cm(90),
      description: 'For a balcony that wants to be a terrace. Likes sun, wind and being left alone.',
      watering_frequency: { val: '2', measure: 21 },
      need_confirmation: true,
    }),
    make(FIRST + 6, 'plant', 302, 'Tulip bulbs "Apricot Beauty", 20 pieces', 12, {
      photos: 2,
      availability_count: '',
      description: 'Plant in autumn, forget, be surprised in March.',
      recommendation: 'Ten centimetres deep, tips up, ten centimetres apart.',
      region_of_origin: 'Lisse',
      manufacturer_country: 51,
      manufacturer_name: 'Van der Veen Bulbs',
      ...kg('0.4'),
    }),
    make(FIRST + 7, 'cake', 401, 'Cake Lemon & Thyme', 42, {
      availability_count: '',
      description: 'Tall, light and not too sweet. Decorated with flowers that you can eat.',
      composition: 'Flour, butter, eggs, sugar, lemons, cream cheese, thyme',
      filling: ['Lemon curd', 'Raspberry', 'White chocolate'],
      production_time: days(2),
      ...kg('1.5'),
      ...sweet(312, 4.6, 17, 36),
    }),
    make(FIRST + 8, 'cake', 401, 'Cake Black Forest', 46, {
      availability_count: '',
      description: 'Cherries, dark chocolate and a cloud of cream.',
      composition: 'Flour, cocoa, eggs, sugar, cream, cherries, kirsch',
      filling: ['Cherry', 'Cherry without alcohol'],
      production_time: days(2),
      starred: true,
      ...kg('1.8'),
      ...sweet(298, 4.1, 18, 30),
    }),
    make(FIRST + 9, 'sweets', 402, 'Macarons, 12 pieces', 24, {
      consist: consistOf({ 'Pistachio macaron': 4, 'Rose macaron': 4, 'Salted caramel macaron': 4 }),
      description: 'Baked on Thursday nights by our neighbours at Carrer de Cuba.',
      composition: 'Almonds, egg white, sugar, butter, natural flavours',
      need_confirmation: true,
      ...kg('0.3'),
      ...sweet(420, 8, 21, 51),
    }),
    make(FIRST + 10, 'sweets', 402, 'Strawberries in chocolate, 16 pieces', 29, {
      consist: consistOf({ Strawberry: 16 }),
      description: 'Dipped to order in milk, white and ruby chocolate.',
      composition: 'Strawberries, chocolate',
      discount: '15',
      starred: true,
      ...kg('0.45'),
      ...sweet(210, 2.3, 11, 26),
    }),
    make(FIRST + 11, 'gift', 403, 'Cava brut nature', 17, {
      photos: 2,
      description: 'From a small cellar near Requena. Cold enough to drink on the spot.',
      volume: { val: '0.75', measure: 7 },
      brand: 'Bodega Sierra Alta',
      region_of_origin: 'Requena',
      is_adults_only: true,
      ...madeHere(),
      is_shop_produced_product: 0,
      manufacturer_name: 'Bodega Sierra Alta',
      manufacturer_address: 'Camino Viejo 4, Requena',
    }),
    make(FIRST + 12, 'balloons', 501, 'Balloons "Confetti", 11 pieces', 32, {
      consist: consistOf({ 'Clear balloon with confetti': 5, 'Pastel balloon': 6 }),
      baloon_type: 1,
      color: COLORS.mixed,
      availability_count: '',
      production_time: hours(2),
      description: 'Filled just before the courier leaves, so they float for two days.',
    }),
    make(FIRST + 13, 'balloons', 501, 'Foil number, one metre', 15, {
      photos: 3,
      consist: consistOf({ 'Foil number': 1 }),
      baloon_type: 2,
      availability_count: '',
      production_time: hours(1),
      description: 'Tell us the number in the order. Gold, silver or rose gold.',
      moderation_status: 2,
      not_approved_reason: {
        reason: 'The photos show a price',
        description: 'Upload photos without texts, prices or logos and save the item once more.',
      },
    }),
    make(FIRST + 14, 'gift', 601, 'Linen rabbit', 22, {
      material: ['Linen', 'Wool'],
      width: cm(14),
      height: cm(32),
      gender: 3,
      brand: 'Taller Pardo',
      description: 'Sewn in Valencia. Long ears, quiet character.',
      ...madeHere(),
      manufacturer_name: 'Taller Pardo',
    }),
    make(FIRST + 15, 'gift', 602, 'Fig & cedar candle', 26, {
      volume: { val: '220', measure: 6 },
      material: ['Soy wax', 'Cotton wick', 'Glass'],
      brand: 'Casa Higuera',
      description: 'Burns for forty hours and smells of a garden after rain.',
      is_delivery_post: true,
      rented: true,
    }),
    make(FIRST + 16, 'gift', 603, 'Poppies, watercolour', 85, {
      photos: 3,
      author: 'Carme Roig',
      original: 1,
      year_art: '2023',
      width: cm(30),
      height: cm(40),
      description: 'Framed behind glass, signed on the back.',
      availability_count: '1',
    }),
    make(FIRST + 17, 'gift', 604, 'Vinyl "Songs for a Kitchen"', 28, {
      photos: 2,
      singer: 'Marta & the Lemon Trees',
      record_studio: 'Patio Records',
      year: '2021',
      description: 'For cooking, dancing and washing up.',
      availability_count: '0',
      catalog_availability: HIDDEN,
    }),
    make(FIRST + 18, 'gift', 605, 'Silk scarf "Jacaranda"', 54, {
      photos: 0,
      clothing_size: ['70 x 70 cm', '90 x 90 cm'],
      material: ['Silk'],
      gender: 1,
      color: COLORS.purple,
      description: 'The colour of our streets in June.',
      ...madeHere(),
      moderation_status: 0,
    }),
    flowers(103)(
      FIRST + 19,
      'Dried meadow',
      33,
      'peach',
      { 'Bunny tail': 15, Limonium: 6, Poppyhead: 8 },
      'Harvest of a whole summer. No water, no worries.',
    ),
    roses(
      FIRST + 20,
      'Roses "Red Naomi", 25 pieces',
      75,
      'red',
      { 'Rose Red Naomi': 25, Ribbon: 1 },
      'The classic. Long stems, large heads, velvet red.',
      {
        photos: 5,
        starred: true,
        video: clip(FIRST + 20, 10),
      },
    ),
    roses(
      FIRST + 21,
      'Roses "Juliet", 15 pieces',
      68,
      'peach',
      { 'Garden rose Juliet': 15, Eucalyptus: 4 },
      'Garden roses that open like peonies and smell of tea.',
      { need_confirmation: true },
    ),
    roses(
      FIRST + 22,
      'Roses "White O\'Hara", 19 pieces',
      72,
      'white',
      { "Rose White O'Hara": 19 },
      'Cream on the outside, blush in the middle.',
      { discount: '20', starred: true },
    ),
    roses(
      FIRST + 23,
      'Spray roses, an armful',
      39,
      'pink',
      { 'Spray rose': 11, Pistacia: 3 },
      'Many small heads on every stem. Looks twice as big as it costs.',
      {
        moderation_status: 4,
      },
    ),
    make(FIRST + 24, 'bouquet', 202, 'Ecuador rose by the stem', 4, {
      photos: 3,
      availability_count: '',
      height: cm(60),
      min_order_count: '5',
      color: COLORS.red,
      country: 'Ecuador',
      description: 'Choose your number. We add the ribbon.',
    }),
    box(
      FIRST + 25,
      'Hat box "Sorbet"',
      64,
      'mixed',
      { Ranunculus: 9, 'Spray rose': 5, Freesia: 7, 'Hat box': 1 },
      'Stands by itself and drinks from the sponge inside.',
      {
        video: clip(FIRST + 25, 0),
        is_vorly_synchronized: true,
      },
    ),
    box(
      FIRST + 26,
      'Basket "Sunday market"',
      58,
      'yellow',
      { Sunflower: 5, Chamomile: 12, Craspedia: 6, Basket: 1 },
      'As if picked on the way home.',
      {
        video: clip(FIRST + 26, 20, 'The video shows the logo of another shop'),
      },
    ),
    bouquet(
      FIRST + 27,
      'Bouquet "Blue hour"',
      49,
      'blue',
      { Delphinium: 7, Nigella: 9, Eryngium: 5 },
      'For people who like evenings.',
      { starred: true, need_confirmation: true },
    ),
    bouquet(
      FIRST + 28,
      'Bouquet "First day of school"',
      27,
      'yellow',
      { Gerbera: 7, Solidago: 4 },
      'Cheerful, sturdy and the right size for small hands.',
      {
        moderation_status: 3,
        catalog_availability: HIDDEN,
      },
    ),
    bouquet(
      FIRST + 29,
      'Bouquet "Olive grove"',
      44,
      'green',
      { Eucalyptus: 6, 'Olive branch': 5, Lisianthus: 7 },
      'White and silver green. Lasts a fortnight.',
      { catalog_availability: HIDDEN },
    ),
    bouquet(
      FIRST + 30,
      'Bouquet "Peony season"',
      62,
      'pink',
      { 'Peony Sarah Bernhardt': 9, Eucalyptus: 3 },
      'Five weeks a year. Buds today, clouds tomorrow.',
      {
        photos: 6,
        starred: true,
        video: clip(FIRST + 30, 10),
        order_in_list: '1',
      },
    ),
    bouquet(
      FIRST + 31,
      'Bouquet "Grandmother\'s garden"',
      52,
      'mixed',
      { Dahlia: 7, Cosmos: 6, Snapdragon: 5, Mint: 3 },
      'Nothing matches and everything belongs together.',
      { need_confirmation: true },
    ),
    bouquet(
      FIRST + 32,
      'Bouquet "Tulip weather"',
      29,
      'purple',
      { Tulip: 25 },
      'Twenty-five tulips that keep growing in the vase.',
      { discount: '25' },
    ),
    bouquet(
      FIRST + 33,
      'Bouquet "Yes"',
      95,
      'white',
      { 'Garden rose': 9, 'Lily of the valley': 10, 'Sweet pea': 12 },
      'For brides and for everyone who says yes to something.',
      {
        production_time: days(1),
        availability_count: '',
      },
    ),
    bouquet(
      FIRST + 34,
      'Bouquet "Ready to go"',
      35,
      'pink',
      { Carnation: 9, Alstroemeria: 6 },
      'Made this morning. Take it with you.',
      {
        product_type: 2,
        availability_count: '1',
        photos: 2,
      },
    ),
    bouquet(
      FIRST + 35,
      'Bouquet "Oranges"',
      41,
      'peach',
      { Ranunculus: 11, 'Branch with kumquats': 3, Ruscus: 4 },
      'Valencia in a vase.',
      { availability_count: '2', is_vorly_synchronized: true },
    ),
    bouquet(
      FIRST + 36,
      'Bouquet "Sorry"',
      37,
      'white',
      { Chrysanthemum: 5, "Baby's breath": 6 },
      'Says it better than a message.',
      { moderation_status: 0, photos: 2 },
    ),
    bouquet(
      FIRST + 37,
      'Bouquet "Market morning"',
      36,
      'mixed',
      { Anemone: 7, Waxflower: 5, Tulip: 7 },
      'Whatever was most beautiful at six in the morning.',
      { photos: 5 },
    ),
  ].reverse();

/** Newest first. */
export const products = keep(() => inEach(createProducts));

export const productsOf = (shopId: number) => products.filter((product) => product.shopId === shopId);

export const nextProductId = () => Math.max(FIRST, ...products.map(({ id }) => id)) + 1;

export const thematicCategories = keep(() =>
  inEach(() =>
    ['Fallas', "Mother's Day", 'Wedding season'].map((name, index) => ({
      id: index + 1,
      shopId: numberHere(DEMO_SHOP),
      name,
    })),
  ),
);
