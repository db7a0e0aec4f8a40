import { Suggestions } from '../Suggestions';

interface Props {
  items: string[];
  onChange: (text: string) => void;
}

/** What a typed number may mean, each in a writing that means nothing else. */
export const Spellings = ({ items, onChange }: Props) => (
  <Suggestions
    items={items.map((title) => ({ title }))}
    onPress={(index) => onChange(items[index])}
    testID="amount"
  />
);
