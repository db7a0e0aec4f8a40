import type { Country } from '@/store/products/types';
import { RadioList } from '@/ui/fields/RadioList';
import { Text } from '@/ui/texts/Text';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { CountryInput } from './CountryInput';
import { findMakers } from './findMakers';
import { MakerInput } from './MakerInput';

interface Company {
  name: FormField<string>;
  address: FormField<string>;
}

interface Props {
  title?: string;
  country: FormField<Country>;
  /** Whether the shop itself made it. */
  isOwn: FormField<number>;
  manufacturer: Company;
  importer: Company;
}

interface Producer {
  value: number;
  name: string;
}

/** Goes before what decides whether these are needed: that also settles what the empty ones lack. */
const empty = ({ name, address }: Company) => [name, address].forEach(({ setValue }) => setValue(''));

/** Who made the product; for one from abroad also who brought it here. */
export function ManufacturerExtended({ title, country, isOwn, manufacturer, importer }: Props) {
  const { isHere, needsMaker, needsImporter } = findMakers(
    country.value,
    country.info.shop_country_id,
    isOwn.value,
  );
  const producers = (isOwn.info.values ?? []) as Producer[];
  return (
    <FieldBlock title={title}>
      <CountryInput
        field={country}
        onPick={() => {
          empty(manufacturer);
          empty(importer);
        }}
      />
      {isHere && (
        <>
          <Text bold>{isOwn.info.placeholder}</Text>
          <RadioList
            items={producers.map(({ value, name }) => ({ value, title: name }))}
            value={isOwn.value}
            onPress={(value) => {
              empty(manufacturer);
              isOwn.setValue(value);
            }}
            itemTestID="producer"
          />
        </>
      )}
      {needsMaker && <CompanyFields {...manufacturer} />}
      {needsImporter && <CompanyFields {...importer} />}
    </FieldBlock>
  );
}

const CompanyFields = ({ name, address }: Company) => (
  <>
    <MakerInput field={name} />
    <MakerInput field={address} />
  </>
);
