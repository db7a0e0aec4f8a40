import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { links } from '@/platform/links';
import type { OrderUID } from '@/store/ordersNew/orderTypes';
import { Screen } from '@/ui/screens/Screen';
import { useScreenHeader } from '@/ui/screens/useScreenHeader';
import { colors, rem, sizes } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import type { ScanTask } from './findUnit';
import { QrScannerView } from './QrScannerView';
import { useCodeEntry } from './useCodeEntry';

/** Where the rules of the marking are explained. */
const MARKING_SYSTEM = 'https://xn--80ajghhoc2aj1c8b.xn--p1ai/';

/** Reads or takes the marking codes of the order's products. */
export function QRScannerScreen() {
  const { orderUID, ...task } = useRouteParams<'QRScanner'>();
  useScreenHeader({ title: t('order.qr_code'), right: moreInfo });
  return <Screen edges={['bottom']}>{orderUID && <Scanner orderUID={orderUID} task={task} />}</Screen>;
}

function Scanner({ orderUID, task }: { orderUID: OrderUID; task: ScanTask }) {
  const { active, ...entry } = useCodeEntry(orderUID, task);
  return active ? <QrScannerView {...entry} {...active} isWholeOrder={task.mode === 'set'} /> : null;
}

/** Made once: nothing of it changes. */
const moreInfo = <MoreInfo />;

function MoreInfo() {
  return (
    <Touchable
      role="link"
      aria-label={t('common.details')}
      feedback="fade"
      onPress={() => void links.open(MARKING_SYSTEM)}
      style={styles.info}
      testID="btn_codes_info"
    >
      <MaterialIcons name="info-outline" size={rem(1.333)} color={colors.mildGray} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  info: { width: sizes.touch, height: sizes.touch, alignItems: 'center', justifyContent: 'center' },
});
