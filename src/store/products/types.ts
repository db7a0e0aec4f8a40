import type { ApiError } from '@/core/request/envelope';

/** Ids come as numbers; a form's field may hold one as text. */
export type Id = number | string;

export interface MeasureValue {
  /** As typed. */
  val: string;
  measure: Id;
}

export interface ConsistRow {
  name: string;
  quantity: string;
  measure: Id;
}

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

export interface StoredVideo {
  url: string;
  preview_url?: string;
  moderation_status?: number;
  ban_reason?: string;
}

export interface PickedVideo {
  path: string;
  mime: string;
  size: number;
  /** The name of the copy that a draft has. */
  keptAs?: string;
}

export interface UploadedVideo {
  product_id: number;
  url: string;
  preview_url: string;
}

/** What becomes of a product's video when the product is saved; an empty record leaves it as it is. */
export type VideoStep = (PickedVideo & { type: 'add' }) | { type: 'remove' } | Record<string, never>;

export interface Availability {
  available?: boolean;
  /** Unix seconds. */
  updated_at?: number;
}

export interface ProductStatistics {
  views_in_catalog?: number;
  views_of_product?: number;
  orders?: number;
  conversion?: number;
  recommendations?: string[];
}

export interface ThematicCategoryChoice {
  id: number;
  state: number;
}

export interface Country {
  name: string;
  id: Id | null;
}

/** Fields that a product's record keeps just as the server sends them. */
interface PlainFields {
  name: string;
  images: ProductPhoto[];
  currency: string;
  moderation_status: number;
  /** 1: regular, 2: ready-made, 3: an addition to other products. */
  product_type: number;
  rating: number | string;
  rented: boolean;
  production_time: MeasureValue;
  shipment_time: MeasureValue;
  filling: string[];
  material: string[];
  clothing_size: string[];
  volume: MeasureValue;
  width: MeasureValue;
  height: MeasureValue;
  watering_frequency: MeasureValue;
  is_delivery_post: boolean;
  baloon_type: Id;
  statistics: ProductStatistics;
  min_order_count: Id;
  order_in_list: Id;
  nds: Id;
  gender: Id;
  text_dimensions: string;
  post_width: MeasureValue;
  post_height: MeasureValue;
  post_length: MeasureValue;
  post_weight: MeasureValue;
  post_size_type: number;
  approximate_weight: number;
  kilocalories: string;
  proteins: string;
  fats: string;
  carbohydrates: string;
  can_additional: boolean;
  is_plant_transplanted: boolean;
}

/** A product as the server sends it. Lists leave out what only the product's own page shows. */
export interface ProductAnswer extends Partial<PlainFields> {
  id: Id;
  catalog_availability?: Availability | null;
  hide?: unknown;
  starred?: unknown;
  cost?: Id | null;
  discount?: Id | null;
  final_cost?: Id | null;
  /** An empty list when there is none. */
  video?: StoredVideo | [] | null;
  range_group_id?: Id | null;
  type?: Id | null;
  not_approved_reason?: { reason?: string | null; description?: string | null } | null;
  calc_rating?: number;
  thematic_category?: { id: number; state: unknown } | null;
  manufacturer_country?: Id | null;
  [field: string]: unknown;
}

/** A product as the app keeps it. An absent field is one that the server has not sent. */
export interface ProductRecord extends Partial<PlainFields> {
  id: number;
  catalog_availability: Availability;
  /** Customers can see the product. */
  status: unknown;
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
  /** The turn of the shop's last change of it. Whatever was asked for before tells of an older state. */
  changedAt?: number;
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

/** A new product that was sent and not answered: the server may have it. */
export interface UnheardCreation {
  name: string;
  cost: number;
  /** The id of the newest product before it. */
  newestBefore: number;
  /** Its own, once it has been found. */
  id?: number;
}

/** A form left unsent. */
export interface ProductDraft extends ProductForm {
  id: number;
  unheard?: UnheardCreation;
  catalog_availability: Availability;
  statistics: ProductStatistics;
  isTemporary: true;
  /** It changes a product that the server has. */
  isReal: boolean;
}

/** What a list row or a preview reads: a product, or a draft with the fields filled so far. */
export type ShownProduct = Partial<ProductRecord> & Partial<Pick<ProductDraft, 'isTemporary' | 'isReal'>>;

export interface Choice {
  id: Id;
  name: string;
}

/** The server's description of one field of the product form. */
export interface ProductFieldInfo {
  /** The name under which the field is sent. */
  field?: string;
  placeholder?: string;
  placeholder_count?: string;
  required?: boolean | number;
  default?: unknown;
  /** The text that a new product's name begins with. */
  prefix?: string;
  hint?: string;
  info?: unknown;
  info_title?: string;
  description?: string;
  /** Units; a unit's placeholder labels the number typed in it. */
  measure?: (Choice & { placeholder?: string })[];
  measure_string?: string;
  /** Choices. Colours have a `hex`, producers a `value` in place of an id, positions are plain numbers. */
  values?: unknown[];
  items?: Choice[];
  min_value?: Id;
  max_value?: Id;
  is_adults_only_always_true?: boolean;
  shop_country_id?: Id;
  /** Which product holds a position now. */
  compliance_list?: Record<string, string>;
}

export type ProductFields = Record<string, ProductFieldInfo>;

/** A block of the product form. Its name chooses how it is drawn. */
export interface ProductFieldGroup {
  name: string;
  title?: string;
  preview_title?: string;
  type: 'base' | 'extended';
  description?: string;
  placeholder_courier?: string;
  post_active?: boolean;
}

/** The product that a description of the form's fields is for. */
export interface FieldsOwner {
  type: Id | null;
  productType: Id | null;
}

export interface FieldGroupsAnswer {
  items?: ProductFieldGroup[];
  fields?: ProductFields;
}

export interface RangeType {
  id: number;
  name: string;
  description?: string;
  /** Products of this type may also be offered ready-made. */
  is_ready?: boolean;
}

export interface ProductGroup {
  id: number;
  name: string;
  image?: string;
  items: RangeType[];
}

export interface GroupsAnswer {
  groups?: ProductGroup[];
  last_added?: number[];
}

export interface ProductFilter {
  value: string;
  title: string;
}

export interface Recommendation {
  title: string;
  text: string;
}

export interface ProductListAnswer {
  items?: ProductAnswer[];
  pages?: number;
  filters?: ProductFilter[];
  recommendation_texts?: Record<string, Recommendation>;
  availability_confirmation_quantity?: number;
}

export interface ProductSorting {
  type: string;
  biggestFirst: boolean;
}

/** A ready product card that the marketplace lets to shops. */
export interface RentItem {
  id: Id;
  productId?: number;
  title: string;
  images: string[];
  videoUrl?: string;
  rented?: boolean;
  category?: string;
  type?: string;
  description?: string;
  composition?: { name: string; count?: number }[];
  size?: { height?: number; width?: number };
}

export interface RentAnswer {
  items?: RentItem[];
  filters?: Record<string, string>;
  text?: { title: string; desc: string };
}

export interface AiDescription {
  description: string;
  countUseChatgptLeft: number;
  canUseGeneration: boolean;
  /** Texts made since the last check. */
  generationsNumber: number;
}
