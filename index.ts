// The order matters: each step relies on the ones before it (sizes before styles, the language before the store).
import 'react-native-gesture-handler';
import '@/ui/theme';
import '@/core/i18n';

import { registerApp } from '@/app/registerApp';

registerApp();
