import type { Country } from '@/store/products/types';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { CountryInput } from './CountryInput';
import { MakerInput } from './MakerInput';

interface Props {
  country: FormField<Country>;
  name: FormField<string>;
}

/** Who made the product, and where. */
export const Manufacturer = ({ country, name }: Props) => (
  <FieldBlock>
    <CountryInput field={country} />
    <MakerInput field={name} />
  </FieldBlock>
);
