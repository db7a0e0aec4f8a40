import { fail, ok, type Answer, type ApiRequest, type Feature } from '../api';
import type { Fields, Value } from '../Fields';
import { now } from '../clock';
import { country } from '../countries';
import { findType, groupOf } from '../state/productForm';
import {
  nextProductId,
  photo,
  products as catalogue,
  productsOf,
  type Photo,
  type Product,
} from '../state/products';
import { completeStep } from '../state/registration';
import { shops } from '../state/shops';

const PAGE_SIZE = 15;
const STARS = 18;
const NOT_FOUND = fail('This item does not exist any more');

const FILTERS: Record<string, { title: string; fits: (product: Product) => boolean }> = {
  all: { title: 'All items', fits: () => true },
  inStock: { title: 'In stock', fits: ({ availability_count: count }) => count !== '0' },
  notStock: { title: 'Out of stock', fits: ({ availability_count: count }) => count === '0' },
  starred: { title: 'Starred', fits: ({ starred }) => starred },
  rented: { title: 'Rented', fits: ({ rented }) => rented },
  extras: { title: 'Add-on items', fits: ({ product_type: kind }) => kind === 3 },
  temporary: { title: 'Assembled items', fits: ({ product_type: kind }) => kind === 2 },
};

const RECOMMENDATIONS = {
  photos: {
    title: 'Add more photos',
    text: 'Items with five photos or more are bought twice as often. Show the item in your hands, too.',
  },
  video: { title: 'Film a short video', text: 'Ten seconds are enough. Turn the item slowly in daylight.' },
  price: {
    title: 'Look at the price',
    text: 'Similar items in your city cost less. A discount brings you up the list.',
  },
};

const recommend = ({ images, video, discount }: Product) =>
  [images.length < 4 && 'photos', Array.isArray(video) && 'video', !discount && 'price'].filter(Boolean);

function describeProduct({ shopId: _shopId, ...product }: Product) {
  const cost = Number(product.cost) || 0;
  const price = cost * (1 - (Number(product.discount) || 0) / 100);
  const statistics = product.statistics as Fields | undefined;
  const needsAdvice = product.id % 4 === 0;
  return {
    ...product,
    final_cost: String(Math.round(price * 100) / 100),
    statistics: statistics && {
      ...statistics,
      recommendations: needsAdvice ? recommend(product as Product) : [],
    },
  };
}

const findProduct = ({ user, number }: ApiRequest, name = 'product_id') =>
  productsOf(user.shopId).find(({ id }) => id === number(name));

const byId = (product: Product) => product.id;
const byRating = (product: Product) => product.calc_rating;

function listProducts({ user, text, number, list }: ApiRequest) {
  const search = text('search').trim().toLowerCase();
  const chosen = list('filters')
    .map((name) => FILTERS[String(name)])
    .filter(Boolean);
  const sortBy = text('order_by') === 'rating' ? byRating : byId;
  const direction = text('order_direction') === 'asc' ? 1 : -1;
  const found = productsOf(user.shopId)
    .filter((product) => product.name.toLowerCase().includes(search))
    .filter((product) => !chosen.length || chosen.some(({ fits }) => fits(product)))
    .sort((a, b) => (sortBy(a) - sortBy(b)) * direction || b.id - a.id);
  const start = (Math.max(1, number('page')) - 1) * PAGE_SIZE;
  return ok({
    items: found.slice(start, start + PAGE_SIZE).map(describeProduct),
    pages: Math.max(1, Math.ceil(found.length / PAGE_SIZE)),
    filters: Object.entries(FILTERS).map(([value, { title }]) => ({ value, title })),
    recommendation_texts: RECOMMENDATIONS,
    availability_confirmation_quantity: 3,
  });
}

/** Forms carry lists and records as JSON texts, and everything else as it was typed. */
function readValue(value: Value): Value {
  if (typeof value !== 'string' || !/^[[{]/.test(value)) return value;
  try {
    return JSON.parse(value) as Value;
  } catch {
    return value;
  }
}

const NUMBERS = ['is_post_delivery', 'is_shop_produced_product', 'post_size_type', 'approximate_weight'];
const CHOICES = ['color', 'original', 'baloon_type', 'nds', 'gender', 'manufacturer_country'];
const FLAGS = [
  'can_additional',
  'is_plant_transplanted',
  'is_delivery_post',
  'additional_text',
  'is_adults_only',
];

function readField(name: string, value: Value): Value {
  if (FLAGS.includes(name)) return value === 'true' || value === '1';
  if (NUMBERS.includes(name) || CHOICES.includes(name)) return Number(value) || 0;
  return readValue(value);
}

/** Photos that the app names by id stay; new ones are files named by their running number. */
function readPhotos(described: Value[], files: ApiRequest['files'], held: Photo[]): Photo[] {
  return described.flatMap((text) => {
    const { id, file } = readValue(text) as { id?: number; file?: number };
    const kept = held.find((candidate) => candidate.id === id);
    const uploaded = files.find(({ field }) => field === String(file));
    return kept ?? (uploaded ? photo(uploaded.url) : []);
  });
}

const SENT_APART = ['images', 'product_type', 'range_type_id', 'generatedDescription', 'generationsNumber'];

/** What a form says of a product. A field that it leaves out has been emptied. */
function readForm({ body, files, list, number, text }: ApiRequest, held?: Product) {
  const sent = Object.entries(body).filter(([name]) => !SENT_APART.includes(name));
  const type = number('range_type_id');
  return {
    name: '',
    discount: '',
    availability_count: '',
    ...Object.fromEntries(sent.map(([name, value]) => [name, readField(name, value)])),
    cost: text('cost').replace(',', '.') || '0',
    type,
    range_group_id: groupOf(type),
    product_type: number('product_type') || 1,
    images: readPhotos(list('images'), files, held?.images ?? []),
    // Whatever was changed is looked at again.
    moderation_status: 0,
    not_approved_reason: null,
  };
}

function findFault({ text, number }: ApiRequest) {
  const faults = [
    text('name').trim().length < 2 && 'Give the item a name',
    !(Number(text('cost').replace(',', '.')) > 0) && 'Set a price above zero',
    number('product_type') !== 3 && !findType(number('range_type_id')) && 'Choose what kind of item it is',
  ].filter(Boolean);
  return faults.length ? fail(faults.join('\n')) : undefined;
}

export function addProduct(shopId: number, fields: Partial<Product>): Product {
  const product: Product = {
    id: nextProductId(),
    shopId,
    type: 0,
    range_group_id: 0,
    product_type: 1,
    name: '',
    cost: '0',
    discount: '',
    currency: country().currency,
    images: [],
    video: [],
    catalog_availability: { available: true, updated_at: now() },
    availability_count: '',
    starred: false,
    rented: false,
    moderation_status: 0,
    not_approved_reason: null,
    need_confirmation: false,
    confirmation_ts: null,
    calc_rating: 50,
    statistics: { views_in_catalog: 0, views_of_product: 0, orders: 0, conversion: 0 },
    ...fields,
  };
  catalogue.unshift(product);
  return product;
}

function updateProduct(request: ApiRequest) {
  const held = findProduct(request, 'id');
  if (!held) return NOT_FOUND;
  const fault = findFault(request);
  if (fault) return fault;
  const { id, shopId, video, catalog_availability, starred, rented, calc_rating, currency, statistics } =
    held;
  const { need_confirmation, confirmation_ts, is_vorly_synchronized } = held;
  const saved: Product = {
    ...readForm(request, held),
    ...{ id, shopId, video, catalog_availability, starred, rented, calc_rating, currency, statistics },
    ...{ need_confirmation, confirmation_ts, is_vorly_synchronized },
  };
  catalogue[catalogue.indexOf(held)] = saved;
  return ok(describeProduct(saved));
}

type Change = (product: Product, request: ApiRequest) => Answer | void;

/** Changes a product and answers with it. */
const changing =
  (change: Change, idName?: string) =>
  (request: ApiRequest): Answer => {
    const product = findProduct(request, idName);
    if (!product) return NOT_FOUND;
    return change(product, request) ?? ok(describeProduct(product));
  };

const setAvailable = (product: Product, available: boolean) => {
  product.catalog_availability = { available, updated_at: now() };
};

export const products: Feature = (api) => {
  api.get('main', 'product/products/', listProducts);
  api.post(
    'main',
    'product/shopProductInfo/',
    changing(() => undefined),
  );
  api.post('main', 'product/createRange/', (request) => {
    const fault = findFault(request);
    if (fault) return fault;
    completeStep(shops[request.user.shopId], 'products');
    return ok(addProduct(request.user.shopId, readForm(request)).id);
  });
  api.post('main', 'product/updateRange/', updateProduct);
  api.post('main', 'product/delete/', (request) => {
    const product = findProduct(request);
    if (!product) return NOT_FOUND;
    catalogue.splice(catalogue.indexOf(product), 1);
    return ok();
  });

  api.post(
    'main',
    'product/updatestatus/',
    changing((product, { number }) => {
      if (number('status') && product.availability_count === '0') return fail('This item is out of stock');
      setAvailable(product, number('status') === 1);
    }),
  );
  api.post(
    'main',
    'product/updateStarred/',
    changing((product, { user, number }) => {
      const starred = number('starred') === 1;
      const isFull = productsOf(user.shopId).filter((other) => other.starred).length >= STARS;
      if (starred && isFull)
        return fail(`You have already starred your ${STARS} best items`, { hideError: true });
      product.starred = starred;
    }),
  );
  api.post(
    'main',
    'product/updateAvailabilityCount/',
    changing((product, { number, text }) => {
      const count = number('availability_count');
      if (!/^\d+$/.test(text('availability_count'))) return fail('Enter how many there are');
      const wasEmpty = product.availability_count === '0';
      Object.assign(product, {
        availability_count: String(count),
        confirmation_ts: now(),
        need_confirmation: false,
      });
      if (wasEmpty !== (count === 0)) {
        setAvailable(product, count > 0);
        // Much changes with the first and the last piece, so the whole product comes back.
        return;
      }
      const { id, availability_count, confirmation_ts, need_confirmation, catalog_availability } = product;
      return ok({ id, availability_count, confirmation_ts, need_confirmation, catalog_availability });
    }, 'id'),
  );
  api.post('main', 'product/ConfirmAvailability/', ({ user, text }) => {
    const ids = (readValue(text('ids')) as Value[]).map(Number);
    const confirmed = productsOf(user.shopId).filter(({ id }) => ids.includes(id));
    const time = now();
    confirmed.forEach((product) =>
      Object.assign(product, { need_confirmation: false, confirmation_ts: time }),
    );
    return ok(Object.fromEntries(confirmed.map(({ id }) => [id, time])));
  });

  api.post(
    'main',
    'product/uploadVideo/',
    changing((product, { files: [file] }) => {
      if (!file) return fail('The video has not arrived');
      const video = { url: file.url, preview_url: product.images[0]?.path ?? '' };
      product.video = { ...video, moderation_status: 0 };
      return ok({ product_id: product.id, ...video });
    }),
  );
  api.post(
    'main',
    'product/deleteVideo/',
    changing((product) => {
      product.video = [];
    }),
  );
};
