import {
  anything,
  dictionary,
  either,
  flag,
  id,
  integer,
  into,
  list,
  needed,
  number,
  oneOf,
  or,
  part,
  record,
  text,
  type Content,
  type Reader,
} from '@/core/answers/readers';

/** Ids come as numbers; a form's field may hold one as text. */
export type Id = number | string;

/** Of something that may not have been chosen: 0 then. */
const choiceId: Reader<Id> = into(id, (chosen) => (chosen === '0' ? 0 : chosen));

const measured = record({
  /** As typed. */
  val: or(text, ''),
  measure: or(choiceId, ''),
});
export type MeasureValue = Content<typeof measured>;

/** Nothing for an empty record. */
const measureValue: Reader<MeasureValue> = into(measured, (value) =>
  value.val === '' && value.measure === '' ? undefined : value,
);

const consistRow = record({ name: or(text, ''), quantity: or(text, ''), measure: or(choiceId, '') });
export type ConsistRow = Content<typeof consistRow>;

const storedPhoto = record({ path: needed(text), id: integer });

/** A photo: stored by the server (`id`), or just taken or picked (`mime`). */
export interface ProductPhoto {
  path: string;
  id?: number;
  mime?: string;
  size?: number;
  filename?: string;
  /** 1: taken with the camera, 0: picked or cropped. */
  madeBy?: 0 | 1;
  hasSizeError?: boolean;
  keptAs?: string;
}

const anyVideo = record({
  url: or(text, ''),
  preview_url: text,
  moderation_status: integer,
  ban_reason: text,
});
export type StoredVideo = Content<typeof anyVideo>;

/** A product without a video has an empty list there. */
const storedVideo: Reader<StoredVideo> = into(anyVideo, (video) => (video.url ? video : undefined));

export interface PickedVideo {
  path: string;
  mime: string;
  size: number;
  /** The name of the copy that a draft has. */
  keptAs?: string;
}

export const uploadedVideo = record({
  product_id: needed(integer),
  url: or(text, ''),
  preview_url: or(text, ''),
});
export type UploadedVideo = Content<typeof uploadedVideo>;

/** What becomes of a product's video when the product is saved; an empty record leaves it as it is. */
export type VideoStep = (PickedVideo & { type: 'add' }) | { type: 'remove' } | Record<string, never>;

const availability = record({
  available: flag,
  /** Unix seconds. */
  updated_at: integer,
});
export type Availability = Content<typeof availability>;

const statistics = record({
  views_in_catalog: number,
  views_of_product: number,
  orders: number,
  conversion: number,
  recommendations: list(text),
});
export type ProductStatistics = Content<typeof statistics>;

export interface ThematicCategoryChoice {
  id: number;
  state: number;
}

export interface Country {
  name: string;
  id: Id | null;
}

/** Fields that a product's record keeps just as they are read. */
const plainFields = {
  name: text,
  images: list(storedPhoto),
  currency: text,
  /** One of `MODERATION_STATUS`, or a newer one. */
  moderation_status: integer,
  /** One of `PRODUCT_TYPE`. */
  product_type: integer,
  rating: number,
  rented: flag,
  production_time: measureValue,
  shipment_time: measureValue,
  filling: list(text),
  material: list(text),
  clothing_size: list(text),
  volume: measureValue,
  width: measureValue,
  height: measureValue,
  watering_frequency: measureValue,
  is_delivery_post: flag,
  baloon_type: choiceId,
  statistics,
  min_order_count: choiceId,
  order_in_list: choiceId,
  nds: choiceId,
  gender: choiceId,
  text_dimensions: text,
  post_width: measureValue,
  post_height: measureValue,
  post_length: measureValue,
  post_weight: measureValue,
  post_size_type: integer,
  approximate_weight: integer,
  kilocalories: text,
  proteins: text,
  fats: text,
  carbohydrates: text,
  can_additional: flag,
  is_plant_transplanted: flag,
};
type PlainFields = Pick<Content<typeof productAnswer>, keyof typeof plainFields>;

/** 0 as a number says that there is no stock to count, as a text that the last piece is gone. */
const stockCount: Reader<Id> = (raw) => (typeof raw === 'number' ? raw : text(raw));

/** A product as the server sends it. Lists leave out what only the product's own page shows. */
export const productAnswer = record({
  ...plainFields,
  id: needed(integer),
  catalog_availability: availability,
  hide: flag,
  starred: flag,
  cost: text,
  discount: text,
  final_cost: text,
  video: storedVideo,
  range_group_id: integer,
  type: integer,
  not_approved_reason: record({ reason: text, description: text }),
  video_refused: text,
  calc_rating: number,
  description: text,
  consist: list(consistRow),
  filter_tag: list(choiceId),
  color: choiceId,
  brand: text,
  country: text,
  certificateTerm: text,
  certificateRecipient: text,
  pictureAuthor: text,
  pictureDate: text,
  original: integer,
  recommendation: text,
  availability_count: stockCount,
  availability_day: stockCount,
  author: text,
  year_art: stockCount,
  year: stockCount,
  singer: text,
  record_studio: text,
  composition: text,
  region_of_origin: text,
  additional_text: flag,
  is_adults_only: flag,
  need_confirmation: flag,
  confirmation_ts: integer,
  thematic_category: record({ id: or(integer, 0), state: flag }),
  thematic_selections: list(either(choiceId, record({ id: needed(choiceId) }))),
  is_post_delivery: flag,
  manufacturer_name: text,
  manufacturer_country: choiceId,
  manufacturer_address: text,
  is_shop_produced_product: into(flag, Number),
  importer_name: text,
  importer_address: text,
  is_vorly_synchronized: flag,
});
export type ProductAnswer = Content<typeof productAnswer>;

/** What a change of a product is answered with: the fields that have changed, or all of them. */
export const changedProduct = part(productAnswer);
export type ChangedProduct = Content<typeof changedProduct>;

/** A product as the app keeps it. An absent field is one that the server has not sent. */
export interface ProductRecord extends PlainFields {
  id: number;
  catalog_availability: Availability;
  /** Customers can see the product. */
  status?: boolean;
  starred: boolean;
  cost: string;
  discount: string;
  final_cost: string;
  video?: StoredVideo | '';
  group: number;
  type: number;
  /** The moderation status once more. */
  approved?: number;
  not_approved_reason: { reason: string; description: string };
  video_refused: string;
  isAdditional: boolean;
  /** The answer carried the whole product. */
  isFull: boolean;
  /** The server doesn't show it any more: the next answer to the list takes it away, unless it is part of that. */
  isRefused?: boolean;
  description: string;
  consist?: ConsistRow[];
  filter_tag: Id[];
  color: Id;
  brand: string;
  country: string;
  certificateTerm: string;
  certificateRecipient: string;
  pictureAuthor: string;
  pictureDate: string;
  original: number;
  recommendation: string;
  availability_count: string;
  availability_day: string;
  author: string;
  year_art: string;
  year: string;
  singer: string;
  record_studio: string;
  composition: string;
  region_of_origin: string;
  sorting?: number;
  additional_text: boolean;
  is_adults_only: boolean;
  /** The shop has to say again that the product is in stock. */
  need_confirmation: boolean;
  confirmation_ts: number | null;
  thematic_category: ThematicCategoryChoice;
  thematic_selections: (Id | { id: Id })[];
  is_post_delivery: 0 | 1;
  manufacturer_name: string;
  manufacturer_country: Country;
  manufacturer_address: string;
  is_shop_produced_product: number;
  importer_name: string;
  importer_address: string;
  is_vorly_synchronized: boolean;
}

/** The form of the product being made or changed. Any field of the form may join. */
export interface ProductForm {
  group: Id;
  type: Id;
  images: ProductPhoto[];
  product_type: number;
  video?: PickedVideo | StoredVideo | '';
  [field: string]: unknown;
}

/** A form left unsent. */
export interface ProductDraft extends ProductForm {
  id: number;
  catalog_availability: Availability;
  statistics: ProductStatistics;
  isTemporary: true;
  /** It changes a product that the server has. */
  isReal: boolean;
}

/** What a list row or a preview reads: a product, or a draft with the fields filled so far. */
export type ShownProduct = Partial<ProductRecord> & Partial<Pick<ProductDraft, 'isTemporary' | 'isReal'>>;

/** What may be meant by what is being typed. Only its name counts: some have no id. */
export const suggestion = record({ name: needed(text) });
export type Suggestion = Content<typeof suggestion>;

const choice = record({ id: needed(choiceId), name: or(text, '') });
export type Choice = Content<typeof choice>;

/** The server's description of one field of the product form. */
const fieldInfo = record({
  /** The name under which the field is sent. */
  field: text,
  placeholder: text,
  placeholder_count: text,
  required: flag,
  default: either<unknown, unknown>(measureValue, anything),
  /** The text that a new product's name begins with. */
  prefix: text,
  hint: text,
  /** A text, or one with its title. */
  info: anything,
  info_title: text,
  description: text,
  /** Units; a unit's placeholder labels the number typed in it. */
  measure: list(record({ id: needed(choiceId), name: or(text, ''), placeholder: text })),
  measure_string: text,
  /** Choices. Colours have a `hex`, producers a `value` in place of an id, positions are plain numbers. */
  values: list<unknown>(
    either(choiceId, record({ id: choiceId, value: integer, name: or(text, ''), hex: text })),
  ),
  items: list(choice),
  min_value: choiceId,
  max_value: choiceId,
  is_adults_only_always_true: flag,
  shop_country_id: choiceId,
  /** Which product holds a position now. */
  compliance_list: dictionary(text),
});
export type ProductFieldInfo = Content<typeof fieldInfo>;

export type ProductFields = Record<string, ProductFieldInfo>;

/** A block of the product form. Its name chooses how it is drawn. */
const fieldGroup = record({
  name: needed(text),
  title: text,
  preview_title: text,
  type: or(oneOf('base', 'extended'), 'base'),
  description: text,
  placeholder_courier: text,
  post_active: flag,
});
export type ProductFieldGroup = Content<typeof fieldGroup>;

/** The product that a description of the form's fields is for. */
export interface FieldsOwner {
  type: Id | null;
  productType: Id | null;
  /** Its own place in the shop is free for it. A new one has none. */
  productID?: Id | null;
}

export const fieldGroupsAnswer = record({ items: list(fieldGroup), fields: dictionary(fieldInfo) });
export type FieldGroupsAnswer = Content<typeof fieldGroupsAnswer>;

const rangeType = record({
  id: needed(integer),
  name: or(text, ''),
  description: text,
  /** Products of this type may also be offered ready-made. */
  is_ready: flag,
});
export type RangeType = Content<typeof rangeType>;

const productGroup = record({
  id: needed(integer),
  name: or(text, ''),
  image: text,
  items: or(list(rangeType), []),
});
export type ProductGroup = Content<typeof productGroup>;

export const groupsAnswer = record({ groups: list(productGroup), last_added: list(integer) });
export type GroupsAnswer = Content<typeof groupsAnswer>;

const productFilter = record({ value: needed(text), title: or(text, '') });
export type ProductFilter = Content<typeof productFilter>;

const recommendation = record({ title: or(text, ''), text: or(text, '') });
export type Recommendation = Content<typeof recommendation>;

export const productListAnswer = record({
  items: list(productAnswer),
  pages: integer,
  filters: list(productFilter),
  recommendation_texts: dictionary(recommendation),
  availability_confirmation_quantity: integer,
});
export type ProductListAnswer = Content<typeof productListAnswer>;

export interface ProductSorting {
  type: string;
  biggestFirst: boolean;
}

const rentFields = {
  id: needed(choiceId),
  productId: integer,
  title: text,
  images: list(text),
  videoUrl: text,
  rented: flag,
  category: text,
  type: text,
  description: text,
  composition: list(record({ name: or(text, ''), count: number })),
  size: record({ height: number, width: number }),
};

/** What renting changes of an offer. */
export const rentedItem = part(record(rentFields));

/** A ready product card that the marketplace lets to shops. */
const rentItem = record({ ...rentFields, title: or(text, ''), images: or(list(text), []) });
export type RentItem = Content<typeof rentItem>;

export const rentAnswer = record({
  items: list(rentItem),
  filters: dictionary(text),
  text: record({ title: or(text, ''), desc: or(text, '') }),
});
export type RentAnswer = Content<typeof rentAnswer>;

export const aiPermission = record({
  description: text,
  countUseChatgptLeft: integer,
  canUseGeneration: flag,
});

export interface AiDescription extends Required<Content<typeof aiPermission>> {
  /** Texts made since the last check. */
  generationsNumber: number;
}
