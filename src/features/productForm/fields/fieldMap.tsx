import { t } from '@/core/texts/i18n';
import { PullUp } from '@/ui/windows/PullUp';

import { useFormSubject } from '../form/FormSubject';
import { useAiDescription } from '../form/useAiDescription';
import { ImagesBlock } from '../media/ImagesBlock';
import { block, type BlockProps, type FormBlock } from './block';
import { ColorField } from './choices/ColorField';
import { MinOrderCountField } from './choices/MinOrderCountField';
import { MultiChipsField } from './choices/MultiChipsField';
import { OrderInListField } from './choices/OrderInListField';
import { PickerField } from './choices/PickerField';
import { SingleChipsField } from './choices/SingleChipsField';
import { SwitchField } from './choices/SwitchField';
import { ThematicCategoryField } from './choices/ThematicCategoryField';
import { Manufacturer } from './makers/Manufacturer';
import { ManufacturerExtended } from './makers/ManufacturerExtended';
import { AvailabilityField } from './measures/AvailabilityField';
import { DeliveryMethodField } from './measures/DeliveryMethodField';
import { describeReadyDay } from './measures/describeReadyDay';
import { DimensionsField } from './measures/DimensionsField';
import { MeasureField } from './measures/MeasureField';
import { PostDimensions } from './measures/PostDimensions';
import { ConsistField } from './rows/ConsistField';
import { FillingField } from './rows/FillingField';
import { StringListField } from './rows/StringListField';
import { DescriptionField } from './texts/DescriptionField';
import { NamePriceField } from './texts/NamePriceField';
import { NutritionalValue } from './texts/NutritionalValue';
import { TextField } from './texts/TextField';

const { CREATE_PRODUCT_SORTING, CREATE_PRODUCT_ADDITIONAL_TEXT } = PullUp.UID;

function NamePriceBlock({ name, cost, discount }: BlockProps<'name' | 'cost', 'discount'>) {
  const { isAddOn } = useFormSubject();
  return <NamePriceField name={name} cost={cost} discount={isAddOn ? undefined : discount} />;
}

const DescriptionBlock = ({ group, description }: BlockProps<'description'>) => (
  <DescriptionField title={group.title} field={description} ai={useAiDescription()} />
);

const FillingBlock = ({ group, filling }: BlockProps<'filling'>) => (
  <FillingField group={group} field={filling} rangeType={useFormSubject().initialFormData.type} />
);

function AvailabilityBlock(props: BlockProps<'availability_count', 'production_time'>) {
  const { editMode, isTemporary } = useFormSubject();
  return (
    <AvailabilityField
      title={props.group.title}
      count={props.availability_count}
      time={props.production_time}
      isOnSale={editMode && !isTemporary}
    />
  );
}

/** What was for adults only stays so. */
function AdultsOnlyBlock({ group, is_adults_only: field }: BlockProps<'is_adults_only'>) {
  const { editMode, initialFormData } = useFormSubject();
  return (
    <SwitchField
      title={group.title}
      text={field.info.placeholder}
      isOn={!!field.value}
      onChange={field.setValue}
      disabled={!!field.info.is_adults_only_always_true || (editMode && !!initialFormData.is_adults_only)}
    />
  );
}

/** How each block of the form is drawn, by the name that the server gives it. Other names are left out of the form. */
export const fieldMap: Record<string, FormBlock | undefined> = {
  Images: block(['images'], ImagesBlock, ['video']),
  NamePrice: block(['name', 'cost'], NamePriceBlock, ['discount']),

  Description: block(['description'], DescriptionBlock),
  Composition: block(['composition'], ({ group, composition }) => (
    <DescriptionField title={group.title} field={composition} />
  )),
  ProductCare: block(['recommendation'], ({ group, recommendation }) => (
    <DescriptionField title={group.title} field={recommendation} />
  )),
  PlantingInstruction: block(['recommendation'], ({ group, recommendation }) => (
    <DescriptionField title={group.title} field={recommendation} />
  )),

  Consist: block(['consist'], ({ group, consist }) => <ConsistField title={group.title} field={consist} />),
  ConsistSet: block(['consist'], ({ group, consist }) => (
    <ConsistField title={group.title} field={consist} />
  )),
  Filling: block(['filling'], FillingBlock),
  Material: block(['material'], ({ group, material }) => (
    <StringListField title={group.title} field={material} addTitle={t('product_fields.materialAddBtn')} />
  )),
  ClothingSize: block(['clothing_size'], ({ group, clothing_size }) => (
    <StringListField
      title={group.title}
      field={clothing_size}
      addTitle={t('product_fields.clothesSizeAddMore')}
    />
  )),

  Brand: block(['brand'], ({ group, brand }) => (
    <TextField title={group.title} field={brand} label={t('product_fields.brandPlaceholder')} />
  )),
  Country: block(['country'], ({ group, country }) => (
    <TextField title={group.title} field={country} label={t('product_fields.countryPlaceholder')} />
  )),
  Author: block(['author'], ({ group, author }) => <TextField title={group.title} field={author} />),
  RegionOfOrigin: block(['region_of_origin'], ({ group, region_of_origin }) => (
    <TextField title={group.title} field={region_of_origin} />
  )),
  YearArt: block(['year_art'], ({ group, year_art }) => (
    <TextField isNumeric title={group.title} field={year_art} />
  )),
  Year: block(['year'], ({ group, year }) => <TextField isNumeric title={group.title} field={year} />),
  Singer: block(['singer'], ({ group, singer }) => <TextField title={group.title} field={singer} />),
  RecordStudio: block(['record_studio'], ({ group, record_studio }) => (
    <TextField title={group.title} field={record_studio} />
  )),
  TextDimensions: block(['text_dimensions'], ({ text_dimensions }) => <TextField field={text_dimensions} />),

  ProductionTime: block(['production_time'], ({ group, production_time: time }) => (
    <MeasureField title={group.title} field={time} hint={describeReadyDay(time.value)} />
  )),
  ShipmentTime: block(['shipment_time'], ({ group, shipment_time }) => (
    <MeasureField title={group.title} field={shipment_time} />
  )),
  Height: block(['height'], ({ group, height }) => <MeasureField title={group.title} field={height} />),
  Volume: block(['volume'], ({ group, volume }) => <MeasureField title={group.title} field={volume} />),
  Weight: block(['volume'], ({ group, volume }) => <MeasureField title={group.title} field={volume} />),
  WateringFrequency: block(['watering_frequency'], ({ group, watering_frequency }) => (
    <MeasureField title={group.title} field={watering_frequency} />
  )),
  Dimensions: block(['width', 'height'], ({ group, width, height }) => (
    <DimensionsField title={group.title} width={width} height={height} />
  )),
  Availability: block(['availability_count'], AvailabilityBlock, ['production_time']),
  DeliveryMethod: block(
    ['is_delivery_post', 'shipment_time'],
    ({ group, is_delivery_post, shipment_time }) => (
      <DeliveryMethodField group={group} post={is_delivery_post} courierTime={shipment_time} />
    ),
  ),
  PostDimensions: block(
    [
      'is_post_delivery',
      'post_size_type',
      'approximate_weight',
      'post_width',
      'post_height',
      'post_length',
      'post_weight',
    ],
    (props) => (
      <PostDimensions
        group={props.group}
        post={props.is_post_delivery}
        sizeType={props.post_size_type}
        weightClass={props.approximate_weight}
        width={props.post_width}
        height={props.post_height}
        length={props.post_length}
        weight={props.post_weight}
      />
    ),
  ),

  Color: block(['color'], ({ group, color }) => <ColorField title={group.title} field={color} />),
  FilterTag: block(['filter_tag'], ({ group, filter_tag }) => (
    <MultiChipsField title={group.title} field={filter_tag} help={CREATE_PRODUCT_SORTING} />
  )),
  Original: block(['original'], ({ group, original }) => (
    <SingleChipsField title={group.title} field={original} />
  )),
  BaloonType: block(['baloon_type'], ({ group, baloon_type }) => (
    <PickerField title={group.title} field={baloon_type} />
  )),
  Nds: block(['nds'], ({ nds }) => <PickerField field={nds} />),
  Gender: block(['gender'], ({ gender }) => <PickerField field={gender} />),
  MinOrderCount: block(['min_order_count'], ({ group, min_order_count }) => (
    <MinOrderCountField title={group.title} field={min_order_count} />
  )),
  OrderInList: block(['order_in_list'], ({ group, order_in_list }) => (
    <OrderInListField title={group.title} field={order_in_list} />
  )),
  ThematicCategory: block(['thematic_category'], ({ group, thematic_category }) => (
    <ThematicCategoryField title={group.title} field={thematic_category} />
  )),
  ThematicSelections: block(['thematic_selections'], ({ group, thematic_selections }) => (
    <MultiChipsField
      title={group.title}
      text={t('thematic_categories.product_field_filter')}
      field={thematic_selections}
    />
  )),

  AdditionalProduct: block(['can_additional'], ({ can_additional: field }) => (
    <SwitchField title={field.info.placeholder} isOn={!!field.value} onChange={field.setValue} />
  )),
  PlantTransplanted: block(['is_plant_transplanted'], ({ is_plant_transplanted: field }) => (
    <SwitchField title={field.info.placeholder} isOn={!!field.value} onChange={field.setValue} />
  )),
  AdditionalText: block(['additional_text'], ({ additional_text: field }) => (
    <SwitchField
      title={field.info.placeholder}
      isOn={!!field.value}
      onChange={field.setValue}
      help={CREATE_PRODUCT_ADDITIONAL_TEXT}
    />
  )),
  AdultsOnly: block(['is_adults_only'], AdultsOnlyBlock),

  Manufacturer: block(['manufacturer_country', 'manufacturer_name'], (props) => (
    <Manufacturer country={props.manufacturer_country} name={props.manufacturer_name} />
  )),
  ManufacturerExtended: block(
    [
      'manufacturer_country',
      'is_shop_produced_product',
      'manufacturer_name',
      'manufacturer_address',
      'importer_name',
      'importer_address',
    ],
    (props) => (
      <ManufacturerExtended
        title={props.group.title}
        country={props.manufacturer_country}
        isOwn={props.is_shop_produced_product}
        manufacturer={{ name: props.manufacturer_name, address: props.manufacturer_address }}
        importer={{ name: props.importer_name, address: props.importer_address }}
      />
    ),
  ),
  NutritionalValue: block(['kilocalories', 'proteins', 'fats', 'carbohydrates'], (props) => (
    <NutritionalValue
      title={props.group.title}
      fields={[props.kilocalories, props.proteins, props.fats, props.carbohydrates]}
    />
  )),
};
