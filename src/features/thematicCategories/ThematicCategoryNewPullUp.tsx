import { useState } from 'react';

import { t } from '@/core/texts/i18n';
import { PullUp } from '@/ui/windows/PullUp';

import { CategoryNamePullUp } from './CategoryNamePullUp';

/** Keeps a name that was begun, also when the sheet is closed. */
export function ThematicCategoryNewPullUp() {
  const [name, setName] = useState('');
  return (
    <CategoryNamePullUp
      uid={PullUp.UID.THEMATIC_CATEGORY_NEW}
      title={t('thematic_categories.modal_new_title')}
      desc={t('thematic_categories.modal_new_desc')}
      submitTitle={t('common.add')}
      name={name}
      onChange={setName}
      // Another name may have been begun meanwhile.
      onSaved={() => setName((begun) => (begun === name ? '' : begun))}
    />
  );
}
