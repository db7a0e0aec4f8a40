// The order matters: each step relies on the ones before it (sizes before styles, words before the store).
import '@/ui/theme/theme';

import { withTextTables } from '@/core/texts/textTables';

withTextTables(() => {
  const { beginSession } = require('@/app/beginSession') as typeof import('@/app/beginSession');
  beginSession();
  const { loadApp } = require('@/app/loadApp') as typeof import('@/app/loadApp');
  loadApp();
});
