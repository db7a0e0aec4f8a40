// The order matters: the first requests are on their way while everything else is read.
import { beginSession } from '@/app/beginSession';
import { withTextTables } from '@/core/texts/textTables';

const answers = beginSession();

withTextTables(() => {
  const { loadApp } = require('@/app/loadApp') as typeof import('@/app/loadApp');
  loadApp(answers);
});
