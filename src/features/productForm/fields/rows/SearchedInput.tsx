import type { RequestAction } from '@/core/store/types';
import type { Suggestion } from '@/store/products/types';
import { useSuggestions } from '@/store/useSuggestions';
import type { InputProps } from '@/ui/fields/Input/BaseInput';

import { SuggestedInput } from './SuggestedInput';

interface Props extends Pick<InputProps, 'title' | 'hasError'> {
  value: string;
  onChange: (text: string) => void;
  ask: (text: string) => RequestAction<Suggestion[]>;
  mostShown: number;
}

const OPTIONS = { shortest: 3 };

/** A name that the marketplace may know already. */
export function SearchedInput({ value, onChange, ask, mostShown, ...input }: Props) {
  const { suggestions, suggest, clear } = useSuggestions(ask, OPTIONS);
  const names = suggestions.slice(0, mostShown).map(({ name }) => name);
  return (
    <SuggestedInput
      {...input}
      value={value}
      suggestions={names}
      onChange={(text) => {
        onChange(text);
        suggest(text);
      }}
      onPick={(index) => {
        onChange(names[index]);
        clear();
      }}
      onStart={() => suggest(value)}
      onEnd={clear}
    />
  );
}
