import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import utc from 'dayjs/plugin/utc';
import 'dayjs/locale/ru';
import 'dayjs/locale/uk';
import 'dayjs/locale/es';
import 'dayjs/locale/az';
import 'dayjs/locale/fr';
import 'dayjs/locale/hu';
import 'dayjs/locale/pt-br';
import 'dayjs/locale/pt';
import 'dayjs/locale/tr';
import 'dayjs/locale/pl';
import 'dayjs/locale/kk';
import 'dayjs/locale/de';
import 'dayjs/locale/it';

import { i18n } from '@/core/texts/i18n';

dayjs.extend(utc);
dayjs.extend(customParseFormat);
dayjs.extend(duration);
dayjs.extend(localizedFormat);
dayjs.locale(i18n.locale);

/** The date library with the app's plugins and language. Import it from here only. */
export { dayjs };
export type { Dayjs } from 'dayjs';
