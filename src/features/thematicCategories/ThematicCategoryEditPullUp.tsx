import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import type { ShopThematicCategory } from '@/store/thematicCategories/thematicCategoriesRequests';
import { PullUp } from '@/ui/windows/PullUp';

import { CategoryNamePullUp } from './CategoryNamePullUp';

/** Opens on the category's name as it is. */
export function ThematicCategoryEditPullUp({ item }: { item?: ShopThematicCategory }) {
  /** Nothing until the user types. */
  const [typed, setTyped] = useState<string>();
  return (
    <CategoryNamePullUp
      uid={PullUp.UID.THEMATIC_CATEGORY_EDIT}
      title={t('thematic_categories.modal_edit_title')}
      desc={t('thematic_categories.modal_edit_desc')}
      submitTitle={t('common.save')}
      name={typed ?? item?.name ?? ''}
      onChange={setTyped}
      id={item?.id}
      onHide={() => setTyped(undefined)}
    />
  );
}
