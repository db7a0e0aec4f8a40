import type { Country } from '@/store/products/types';

import type { FormField } from '../FormField';
import { SuggestedInput } from '../rows/SuggestedInput';

interface Props {
  field: FormField<Country>;
  /** Before another country takes its place. */
  onPick?: () => void;
}

const MOST_SHOWN = 3;

/** A country of the server's list. Typing goes on to the name that is chosen below: only that one has an id. */
export function CountryInput({ field: { value, setValue, hasError, info }, onPick }: Props) {
  const typed = value.name.toLowerCase();
  const found = typed
    ? ((info.values ?? []) as Country[])
        .filter(({ name }) => name.toLowerCase().startsWith(typed))
        .slice(0, MOST_SHOWN)
    : [];
  return (
    <SuggestedInput
      title={info.placeholder}
      value={value.name}
      hasError={!!hasError}
      suggestions={found.map(({ name }) => name)}
      onChange={(name) => setValue({ name, id: null })}
      onPick={(index) => {
        onPick?.();
        setValue(found[index]);
      }}
      hint={info.hint}
      testID="input_manufacturer_country"
    />
  );
}
