import type { Fields } from '../Fields';
import { countries, country } from '../countries';

/** How a field of the product form is described to the app; `default` and `values` follow the kind of field. */
export type FieldInfo = Fields;

type Block = {
  title: string;
  /** What only this block has. */
  more?: Fields;
  fields: Record<string, FieldInfo>;
};

export const DAYS = 9;
export const CENTIMETRES = 1;
export const PIECES = 3;
export const KILOGRAMS = 4;

const unit = (id: number, name: string, placeholder: string) => ({ id, name, placeholder });
const named = (...names: string[]) => names.map((name, index) => ({ id: index + 1, name }));
const size = (label: string) => [unit(CENTIMETRES, 'cm', label), unit(2, 'm', label)];
const amount = (measure: number) => ({ val: '', measure });
const text = (placeholder: string, required = false): FieldInfo => ({ placeholder, required });

const time = (placeholder: string, required: boolean): FieldInfo => ({
  placeholder,
  required,
  measure: [unit(8, 'hours', 'Number of hours'), unit(DAYS, 'days', 'Number of days')],
  default: amount(8),
});

const length = (label: string, required = false): FieldInfo => ({
  ...text(label, required),
  measure: size(label),
  default: amount(CENTIMETRES),
});

const consist = (placeholder: string): FieldInfo => ({
  placeholder,
  required: true,
  measure: [unit(PIECES, 'pcs', 'Quantity, pcs'), unit(5, 'g', 'Weight, g'), unit(2, 'm', 'Length, m')],
});

/** Where things come from, apart from the countries that have shops. */
const OTHER_COUNTRIES = [
  [10, 'Belgium'],
  [15, 'Colombia'],
  [18, 'Denmark'],
  [20, 'Ecuador'],
  [24, 'France'],
  [33, 'Italy'],
  [40, 'Kenya'],
  [51, 'Netherlands'],
  [60, 'Poland'],
  [62, 'Portugal'],
  [83, 'Switzerland'],
].map(([id, name]) => ({ id, name }));

const countryField: FieldInfo = {
  placeholder: 'Country of manufacture*',
  hint: 'Type the first letters and choose a country from the list',
  required: true,
  get values() {
    const own = country();
    const others = countries.filter((place) => place !== own);
    return [...[own, ...others].map(({ id, name }) => ({ id, name })), ...OTHER_COUNTRIES];
  },
  get shop_country_id() {
    return country().id;
  },
};

const parcelLength = (placeholder: string): FieldInfo => ({
  placeholder,
  measure: [unit(CENTIMETRES, 'cm', placeholder)],
  default: amount(CENTIMETRES),
});

/** Every block that a product form can have, by the name that tells the app how to draw it. */
const BLOCKS: Record<string, Block> = {
  Images: { title: 'Photos and video', fields: { images: {}, video: {} } },
  NamePrice: {
    title: 'Name and price',
    fields: { name: text('Item name*', true), cost: text('Price*', true), discount: text('Discount, %') },
  },
  Description: {
    title: 'Description',
    fields: { description: text('What makes this item special?', true) },
  },
  Composition: { title: 'Ingredients', fields: { composition: text('List the ingredients', true) } },
  Consist: { title: 'Composition', fields: { consist: consist('Flower, greenery or packaging') } },
  ConsistSet: { title: "What's in the set", fields: { consist: consist('Part of the set') } },
  Filling: {
    title: 'Filling',
    more: { description: 'Customers choose one of these when they order' },
    fields: { filling: text('Filling') },
  },
  FilterTag: {
    title: 'Who and what is it for?',
    fields: {
      filter_tag: {
        values: named(
          'For her',
          'For him',
          'For mum',
          'Birthday',
          'Wedding',
          'Anniversary',
          'Get well',
          'Just because',
        ),
        info_title: 'Occasions',
        info: 'Customers filter the catalogue by occasion. Choose up to four that suit the item best.',
      },
    },
  },
  Color: {
    title: 'Main colour',
    fields: {
      color: {
        values: [
          { id: 1, name: 'Red', hex: '#e0384c' },
          { id: 2, name: 'Pink', hex: '#f59ab5' },
          { id: 3, name: 'Peach', hex: '#f9b27c' },
          { id: 4, name: 'Yellow', hex: '#f7d25c' },
          { id: 5, name: 'Green', hex: '#7fb685' },
          { id: 6, name: 'Blue', hex: '#7da7e0' },
          { id: 7, name: 'Purple', hex: '#a683d0' },
          { id: 10, name: 'White', hex: '#ffffff' },
          { id: 11, name: 'Mixed', hex: '' },
        ],
      },
    },
  },
  Dimensions: { title: 'Size', fields: { width: length('Width'), height: length('Height') } },
  Height: { title: 'Height*', fields: { height: length('Height', true) } },
  TextDimensions: {
    title: 'Size',
    fields: { text_dimensions: { ...text('Size in words'), hint: 'For example: fits a bottle of 0.75 l' } },
  },
  ProductionTime: { title: 'Time to make*', fields: { production_time: time('Time to make', true) } },
  ShipmentTime: { title: 'Time to deliver*', fields: { shipment_time: time('Time to deliver', true) } },
  Availability: {
    title: 'Availability',
    fields: {
      availability_count: {
        placeholder: 'Available',
        placeholder_count: 'Available, pcs',
        required: true,
        default: 1,
        values: named('One piece, ready now', 'Several pieces, ready now', 'Made to order'),
      },
      production_time: time('Made to order in*', true),
    },
  },
  DeliveryMethod: {
    title: 'Delivery',
    more: { placeholder_courier: 'By courier' },
    fields: {
      is_delivery_post: text('By post'),
      shipment_time: time('Time to deliver', true),
    },
  },
  AdditionalProduct: {
    title: 'Add-on item',
    fields: { can_additional: text('Offer it as an addition to other items') },
  },
  Material: { title: 'Material', fields: { material: text('Material') } },
  ClothingSize: { title: 'Sizes', fields: { clothing_size: text('Size') } },
  Volume: {
    title: 'Volume*',
    fields: { volume: { required: true, measure: [unit(6, 'ml', 'Volume'), unit(7, 'l', 'Volume')] } },
  },
  Weight: {
    title: 'Weight*',
    fields: {
      volume: { required: true, measure: [unit(KILOGRAMS, 'kg', 'Weight'), unit(5, 'g', 'Weight')] },
    },
  },
  Brand: { title: 'Brand', fields: { brand: text('Brand') } },
  Country: { title: 'Made in', fields: { country: text('Country') } },
  Author: { title: 'Artist*', fields: { author: text('Name of the artist', true) } },
  YearArt: { title: 'Year of creation', fields: { year_art: text('Year') } },
  Original: { title: 'Kind of work', fields: { original: { values: named('Original', 'Reproduction') } } },
  Singer: { title: 'Performer*', fields: { singer: text('Singer or band', true) } },
  RecordStudio: { title: 'Record label', fields: { record_studio: text('Label') } },
  Year: { title: 'Year of release', fields: { year: text('Year') } },
  RegionOfOrigin: { title: 'Region of origin', fields: { region_of_origin: text('Region') } },
  ProductCare: { title: 'Care', fields: { recommendation: text('How to keep it fresh for longer') } },
  PlantingInstruction: { title: 'Planting', fields: { recommendation: text('When and how to plant it') } },
  PlantTransplanted: {
    title: 'Repotting',
    fields: { is_plant_transplanted: text('Already repotted by us') },
  },
  WateringFrequency: {
    title: 'Watering',
    fields: {
      watering_frequency: {
        measure: [unit(21, 'times a week', 'How often'), unit(22, 'times a month', 'How often')],
        default: amount(21),
      },
    },
  },
  BaloonType: {
    title: 'Kind of balloons*',
    fields: {
      baloon_type: {
        ...text('Choose a kind', true),
        values: named('Latex', 'Foil', 'Bubble', 'Balloon set'),
      },
    },
  },
  MinOrderCount: {
    title: 'Smallest order',
    fields: {
      min_order_count: {
        min_value: 1,
        max_value: 25,
        measure_string: 'pcs',
        description: 'Customers can order this many or more',
      },
    },
  },
  OrderInList: {
    title: 'Position in your shop',
    fields: {
      order_in_list: {
        info: { title: 'Position', text: 'Items with a position stand before all others on your shop page.' },
      },
    },
  },
  AdditionalText: {
    title: 'Greeting',
    fields: {
      additional_text: {
        placeholder: 'Write a text on the item',
        default: false,
        info: { title: 'A text of their own', text: 'Customers can add up to 40 characters to the order.' },
      },
    },
  },
  ThematicCategory: { title: 'Your themed category', fields: { thematic_category: {} } },
  ThematicSelections: {
    title: 'Themed selections',
    fields: {
      thematic_selections: {
        values: named("Valentine's Day", "Mother's Day", 'Graduation', 'Christmas', 'Back to school'),
      },
    },
  },
  Nds: {
    title: 'VAT rate*',
    fields: { nds: { ...text('VAT rate*', true), default: 1, values: named('21%', '10%', '4%', 'No VAT') } },
  },
  Gender: {
    title: 'Who is it for?*',
    fields: { gender: { ...text('Who is it for?*', true), values: named('Women', 'Men', 'Everyone') } },
  },
  PostDimensions: {
    title: 'Size and weight',
    more: { post_active: true },
    fields: {
      is_post_delivery: text('Delivery by post'),
      post_size_type: { items: named('Approximate weight', 'Exact size and weight') },
      approximate_weight: { items: named('Up to 1 kg', '1 to 5 kg', 'Over 5 kg') },
      post_width: parcelLength('Width'),
      post_height: parcelLength('Height'),
      post_length: parcelLength('Length'),
      post_weight: {
        placeholder: 'Weight',
        measure: [unit(KILOGRAMS, 'kg', 'Weight'), unit(5, 'g', 'Weight')],
        default: amount(KILOGRAMS),
      },
    },
  },
  AdultsOnly: {
    title: 'Adults only',
    fields: { is_adults_only: { placeholder: 'We ask for the age', default: false } },
  },
  Manufacturer: {
    title: 'Manufacturer',
    fields: {
      manufacturer_country: countryField,
      manufacturer_name: text('Name of the manufacturer*', true),
    },
  },
  ManufacturerExtended: {
    title: 'Manufacturer',
    fields: {
      manufacturer_country: countryField,
      is_shop_produced_product: {
        placeholder: 'Who made it?',
        values: [
          { value: 1, name: 'Our shop' },
          { value: 0, name: 'Another company' },
        ],
      },
      manufacturer_name: text('Name of the manufacturer*'),
      manufacturer_address: { ...text('Address of the manufacturer*'), hint: 'Street, town and postcode' },
      importer_name: text('Name of the importer*'),
      importer_address: { ...text('Address of the importer*'), hint: 'Street, town and postcode' },
    },
  },
  NutritionalValue: {
    title: 'Nutritional value per 100 g',
    fields: {
      kilocalories: text('Energy, kcal*', true),
      proteins: text('Protein, g'),
      fats: text('Fat, g'),
      carbohydrates: text('Carbohydrates, g'),
    },
  },
};

export type RangeType = {
  id: number;
  name: string;
  description: string;
  is_ready: boolean;
  /** The blocks of its form, in their order; those after the bar wait in the further section. */
  form: string;
  prefix?: string;
};

export type RangeGroup = { id: number; name: string; image: string; items: RangeType[] };

const PLACES = 'OrderInList ThematicCategory ThematicSelections';

const type = (
  id: number,
  name: string,
  description: string,
  form: string,
  more: Partial<RangeType> = {},
) => ({
  id,
  name,
  description,
  is_ready: false,
  form: `Images NamePrice ${form}`,
  ...more,
});

/** The add-on item's group has no types; its form is short. */
export const ADD_ON: RangeType = type(0, 'Add-on item', '', 'Availability');

const BOUQUET = `Consist Dimensions Availability DeliveryMethod Description | Color FilterTag ProductCare AdditionalText ${PLACES}`;

export const GROUPS: RangeGroup[] = [
  {
    id: 1,
    name: 'Bouquets',
    image: 'bouquet-group',
    items: [
      type(101, 'Bouquet', 'Mixed flowers, tied by hand', BOUQUET, { is_ready: true, prefix: 'Bouquet ' }),
      type(102, 'Flowers in a box', 'A hat box or a basket', BOUQUET, { is_ready: true }),
      type(103, 'Dried flowers', 'They keep for a year', `${BOUQUET} AdditionalProduct`),
    ],
  },
  {
    id: 2,
    name: 'Roses',
    image: 'bouquet-roses',
    items: [
      type(201, 'Bouquet of roses', 'Roses and greenery', BOUQUET, { is_ready: true, prefix: 'Roses ' }),
      type(
        202,
        'Roses by the stem',
        'The customer chooses how many',
        `Height MinOrderCount ShipmentTime Description | Color Country ProductCare ${PLACES}`,
      ),
    ],
  },
  {
    id: 3,
    name: 'Plants',
    image: 'plant-group',
    items: [
      type(
        301,
        'Indoor plant',
        'In a pot',
        `Height Availability DeliveryMethod Description WateringFrequency | PlantTransplanted ProductCare PostDimensions ${PLACES}`,
      ),
      type(
        302,
        'Seeds and bulbs',
        'For balcony and garden',
        'Weight ShipmentTime Description PlantingInstruction | RegionOfOrigin PostDimensions Manufacturer',
      ),
    ],
  },
  {
    id: 4,
    name: 'Sweets',
    image: 'sweets-group',
    items: [
      type(
        401,
        'Cake',
        'Baked to order',
        `Filling Weight ProductionTime ShipmentTime Composition Description NutritionalValue | AdditionalText FilterTag Nds ${PLACES}`,
        { prefix: 'Cake ' },
      ),
      type(
        402,
        'Box of sweets',
        'Chocolates, macarons, berries',
        'ConsistSet Weight Availability DeliveryMethod Description Composition NutritionalValue | AdditionalProduct ManufacturerExtended Nds',
        { is_ready: true },
      ),
      type(
        403,
        'Wine',
        'Sold to adults only',
        'Volume Brand Availability ShipmentTime Description | AdultsOnly RegionOfOrigin ManufacturerExtended TextDimensions Nds',
      ),
    ],
  },
  {
    id: 5,
    name: 'Balloons',
    image: 'balloons-group',
    items: [
      type(
        501,
        'Balloons',
        'With helium or air',
        `BaloonType ConsistSet ProductionTime ShipmentTime Description | Color FilterTag ${PLACES}`,
      ),
    ],
  },
  {
    id: 6,
    name: 'Gifts',
    image: 'gift-group',
    items: [
      type(
        601,
        'Soft toy',
        '',
        'Material Dimensions Availability DeliveryMethod Description | Brand Gender PostDimensions AdditionalProduct Manufacturer',
      ),
      type(
        602,
        'Candle or home scent',
        '',
        'Volume Material Availability DeliveryMethod Description | Brand Country ProductCare AdditionalProduct PostDimensions',
      ),
      type(
        603,
        'Picture',
        'Painting, print or photograph',
        'Author Original Dimensions Availability DeliveryMethod Description | YearArt Material PostDimensions',
      ),
      type(
        604,
        'Vinyl record',
        '',
        'Singer Availability DeliveryMethod Description | Year RecordStudio PostDimensions',
      ),
      type(
        605,
        'Clothes',
        'Scarves, T-shirts, aprons',
        'ClothingSize Gender Material Availability DeliveryMethod Description | Brand Color PostDimensions ManufacturerExtended',
      ),
    ],
  },
];

/** The marketplace also knows groups in which this shop may not sell. */
export const OTHER_GROUPS: RangeGroup[] = [
  {
    id: 7,
    name: 'Furniture',
    image: 'gift-furniture',
    items: [type(701, 'Flower stand', '', 'Material Dimensions ShipmentTime Description')],
  },
];

export const findType = (id: number): RangeType | undefined =>
  GROUPS.flatMap(({ items }) => items).find((found) => found.id === id);

export const groupOf = (typeId: number) =>
  GROUPS.find(({ items }) => items.some(({ id }) => id === typeId))?.id ?? 0;

const READY_MADE = 2;
const MADE_TO_ORDER = 3;

/** The form of a type: its blocks and the description of every field in them. */
export function describeForm(range: RangeType, productType: number) {
  const [base, extended] = range.form.split(' | ').map((names) => names.split(' '));
  const blocks = [
    ...base.map((name) => ({ name, type: 'base' })),
    ...(extended ?? []).map((name) => ({ name, type: 'extended' })),
  ];
  const items = blocks.map(({ name, type: section }) => {
    const { title, more } = BLOCKS[name];
    return { name, type: section, title, preview_title: title.replace('*', ''), ...more };
  });
  const fields: Record<string, FieldInfo> = {};
  for (const { name } of blocks) {
    for (const [key, info] of Object.entries(BLOCKS[name].fields)) fields[key] = { field: key, ...info };
  }
  if (range.prefix) fields.name = { ...fields.name, prefix: range.prefix };
  if (productType === READY_MADE) {
    // A ready-made item is on the counter already.
    delete fields.production_time;
    const modes = fields.availability_count?.values as { id: number }[] | undefined;
    if (modes) fields.availability_count.values = modes.filter(({ id }) => id !== MADE_TO_ORDER);
  }
  return { items, fields };
}
