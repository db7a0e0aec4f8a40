// The order matters: the first requests are on their way while everything else is read.
import '@/core/start/quietConsole';

import { beginSession } from '@/app/beginSession';
import { withTextTables } from '@/core/texts/textTables';

// Loaded late, the toolkit would name the page itself as a bundle to the development server, which ends at that.
if (__DEV__) require('expo');

const answers = beginSession();

withTextTables(() => {
  // Styles take a while to prepare: the answers take longer.
  require('@/ui/theme/theme');
  const { loadApp } = require('@/app/loadApp') as typeof import('@/app/loadApp');
  loadApp(answers);
});
