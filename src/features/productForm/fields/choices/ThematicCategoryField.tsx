import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import type { Choice, ThematicCategoryChoice } from '@/store/products/types';
import { isUserFlorist } from '@/store/role/selectors';
import { getThematicCategoriesItems } from '@/store/thematicCategories/selectors';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { Text } from '@/ui/texts/Text';

import { FieldBlock } from '../FieldBlock';
import type { FormField } from '../FormField';
import { ChoiceChips } from './ChoiceChips';

interface Props {
  title?: string;
  field: FormField<ThematicCategoryChoice>;
}

/** One of the shop's own categories for a holiday. */
export function ThematicCategoryField({ title, field: { value, setValue, info } }: Props) {
  const { push } = useAppNavigation();
  const isFlorist = useAppSelector(isUserFlorist);
  // The way from here to the categories leads back: a new one can be chosen at once.
  const known = useAppSelector(getThematicCategoriesItems);
  const categories = known.length > 0 ? known : ((info.values ?? []) as Choice[]);
  const { id: chosen, state } = value;
  const isMissing = chosen ? !state : categories.length === 0;
  const text = isMissing
    ? t('thematic_categories.product_field_empty')
    : chosen
      ? t('thematic_categories.product_field_filter')
      : t('thematic_categories.product_field_not_selected');
  return (
    <FieldBlock
      title={title}
      text={
        <>
          {text}
          {!chosen && (
            <Text bold kind="inherit">
              {t('thematic_categories.product_field_edit_info')}
            </Text>
          )}
          {
            // The sentence ends with the way there. A florist has no such screen, and can name it to whoever does.
            isMissing && isFlorist && t('thematic_categories.main_title')
          }
          {isMissing && !isFlorist && (
            <InlineLink onPress={() => push('ThematicCategories')}>
              {t('thematic_categories.main_title')}
            </InlineLink>
          )}
        </>
      }
    >
      {categories.length > 0 && (
        <ChoiceChips
          choices={categories}
          isChosen={(id) => id === chosen && state === 1}
          onPress={(id) => setValue(id === chosen ? { id: 0, state: 0 } : { id: Number(id), state: 1 })}
        />
      )}
    </FieldBlock>
  );
}
