// The order matters: each step relies on the ones before it (sizes before styles, words before the store).
import '@/ui/theme/theme';

import { withTextTables } from '@/core/texts/textTables';

withTextTables(() => {
  const { registerApp } = require('@/app/registerApp') as typeof import('@/app/registerApp');
  registerApp();
});
