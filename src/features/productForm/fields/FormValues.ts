import type {
  ConsistRow,
  Country,
  Id,
  MeasureValue,
  PickedVideo,
  ProductPhoto,
  StoredVideo,
  ThematicCategoryChoice,
} from '@/store/products/types';

type Text =
  | 'name'
  | 'cost'
  | 'discount'
  | 'description'
  | 'composition'
  | 'recommendation'
  | 'brand'
  | 'country'
  | 'author'
  | 'region_of_origin'
  | 'year_art'
  | 'year'
  | 'singer'
  | 'record_studio'
  | 'text_dimensions'
  | 'availability_count'
  | 'manufacturer_name'
  | 'manufacturer_address'
  | 'importer_name'
  | 'importer_address'
  | 'kilocalories'
  | 'proteins'
  | 'fats'
  | 'carbohydrates';

/** A number as typed, and its unit. */
type Measure =
  | 'production_time'
  | 'shipment_time'
  | 'watering_frequency'
  | 'width'
  | 'height'
  | 'volume'
  | 'post_width'
  | 'post_height'
  | 'post_length'
  | 'post_weight';

type Flag =
  'can_additional' | 'is_plant_transplanted' | 'additional_text' | 'is_adults_only' | 'is_delivery_post';

/** The id of what was chosen; 0 or an empty text while nothing is. */
type Chosen =
  | 'original'
  | 'color'
  | 'gender'
  | 'nds'
  | 'baloon_type'
  | 'min_order_count'
  | 'order_in_list'
  | 'post_size_type'
  | 'approximate_weight';

/** What each field of the product form holds, by the key that the server gives it. */
export interface FormValues
  extends Record<Text, string>, Record<Measure, MeasureValue>, Record<Flag, boolean>, Record<Chosen, Id> {
  images: ProductPhoto[];
  video: PickedVideo | StoredVideo | '';
  consist: ConsistRow[];
  filling: string[];
  material: string[];
  clothing_size: string[];
  filter_tag: Id[];
  thematic_category: ThematicCategoryChoice;
  thematic_selections: Id[];
  is_post_delivery: 0 | 1;
  manufacturer_country: Country;
  is_shop_produced_product: number;
}

export type FieldKey = keyof FormValues;
