import { fail, ok, type ApiRequest, type Feature } from '../api';
import type { Fields } from '../Fields';
import { HERE } from '../here';
import { keep } from '../keep';
import { ADD_ON, describeForm, findType, GROUPS, OTHER_GROUPS, type RangeGroup } from '../state/productForm';
import { productsOf, thematicCategories } from '../state/products';

const ADD_ON_KIND = 3;

const PARTS = [
  ...[
    'Alstroemeria',
    'Anemone',
    'Astilbe',
    "Baby's breath",
    'Calla',
    'Carnation',
    'Chamomile',
    'Chrysanthemum',
  ],
  ...[
    'Cosmos',
    'Dahlia',
    'Delphinium',
    'Eucalyptus',
    'Eustoma',
    'Freesia',
    'Gerbera',
    'Hydrangea',
    'Hyacinth',
  ],
  ...[
    'Lavender',
    'Lily',
    'Lisianthus',
    'Matthiola',
    'Narcissus',
    'Orchid',
    'Peony',
    'Pistacia',
    'Ranunculus',
  ],
  ...[
    'Rose',
    'Rose "Juliet"',
    'Rose "Red Naomi"',
    'Ruscus',
    'Snapdragon',
    'Solidago',
    'Spray rose',
    'Sunflower',
  ],
  ...['Sweet pea', 'Tulip', 'Waxflower', 'Basket', 'Hat box', 'Ribbon', 'Wrapping paper'],
];

const FILLINGS = [
  ...['Apple and cinnamon', 'Caramel', 'Cherry', 'Chocolate', 'Coconut', 'Lemon curd', 'Mango', 'Pistachio'],
  ...['Raspberry', 'Salted caramel', 'Strawberry', 'White chocolate'],
];

const find = (names: string[], typed: string) =>
  names
    .map((name, index) => ({ id: index + 1, name }))
    .filter(({ name }) => name.toLowerCase().includes(typed.trim().toLowerCase()));

const describeGroup = ({ items, image, ...group }: RangeGroup) => ({
  ...group,
  image: `${HERE}/pictures/${image}.svg`,
  items: items.map(({ form: _form, prefix: _prefix, ...type }) => type),
});

const ADD_ON_GROUP: RangeGroup = { id: 0, name: ADD_ON.name, image: 'gift-add-on', items: [] };

function describeGroups({ user, text }: ApiRequest) {
  const groups = [...GROUPS, ADD_ON_GROUP, ...(text('all_groups') === 'true' ? OTHER_GROUPS : [])];
  const newest = productsOf(user.shopId).map((product) => product.range_group_id);
  return ok({ groups: groups.map(describeGroup), last_added: [...new Set(newest)].slice(0, 2) });
}

/** Adds what depends on the shop: its own categories and the places that its other items hold. */
function addShopChoices(fields: Record<string, Fields>, { user, number }: ApiRequest) {
  if (fields.thematic_category) {
    const own = thematicCategories.filter(({ shopId }) => shopId === user.shopId);
    fields.thematic_category.values = own.map(({ id, name }) => ({ id, name }));
  }
  if (fields.order_in_list) {
    const placed = productsOf(user.shopId).filter(
      ({ id, order_in_list: place }) => place && id !== number('product_id'),
    );
    fields.order_in_list.values = Array.from({ length: placed.length + 1 }, (_, index) => index + 1);
    fields.order_in_list.compliance_list = Object.fromEntries(
      placed.map(({ order_in_list: place, name }) => [String(place), name]),
    );
  }
}

const generator = keep(() => ({ left: 5 }));

const permission = () => ({ countUseChatgptLeft: generator.left, canUseGeneration: true });

/** These answers carry their values beside the result. */
const withData = (data: Fields) => ({ ...ok(), ...{ data } });

export const productForm: Feature = (api) => {
  api.post('second', 'range/group/', describeGroups);
  api.post('main', 'range/typeProperties/', (request) => {
    const { number } = request;
    const range = number('product_type') === ADD_ON_KIND ? ADD_ON : findType(number('type'));
    if (!range) return fail('There is no such type of item');
    const form = describeForm(range, number('product_type'));
    addShopChoices(form.fields, request);
    return ok(form);
  });
  api.post('main', 'product/searchReferenceByGroupName/', ({ text }) => ok(find(PARTS, text('item'))));
  api.get('second', 'range/autocomplete/', ({ text }) => ok(find(FILLINGS, text('str'))));

  api.get('second', 'product/canGenerateDescription/', () => withData(permission()));
  api.post('second', 'product/generateDescription/', ({ text }) => {
    if (!generator.left) return fail('No more free descriptions today');
    generator.left -= 1;
    const kind = text('rangeName').toLowerCase() || 'gift';
    const description =
      `A ${kind} with a mood of its own: ${text('consist')}. ` +
      'Made by hand on the day of delivery, with a card for your words.';
    return withData({ ...permission(), description });
  });
};
