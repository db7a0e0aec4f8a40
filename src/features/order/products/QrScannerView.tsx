import { Image, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { device } from '@/platform/device';
import type { OrderProduct } from '@/store/ordersNew/orderTypes';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { useKeyboardHeight } from '@/ui/screens/useKeyboardHeight';

import { DataMatrixMark } from './DataMatrixMark';
import { countMarked } from './findUnit';
import { ScannerCamera } from './ScannerCamera';

interface Props {
  products: OrderProduct[];
  product: OrderProduct;
  unit: number;
  code: string;
  error: string;
  isSending: boolean;
  enter: (code: string) => void;
  read: (code: string) => void;
  submit: () => Promise<void>;
  /** All codes of the order are asked for, not those of one product. */
  isWholeOrder: boolean;
}

/** The camera, and below it the unit whose code is wanted, with a field for a code that the camera can't read. */
export function QrScannerView(props: Props) {
  const { products, product, unit, code, error, isSending, enter, read, submit, isWholeOrder } = props;
  const keyboard = useKeyboardHeight();
  const { place, count } = countMarked(products, product);
  return (
    <View style={styles.page}>
      {!keyboard && <ScannerCamera onRead={(text) => !isSending && read(text)} />}
      <View
        style={[
          styles.panel,
          !!keyboard && styles.wholePage,
          !!keyboard && device.platform === 'ios' && { paddingBottom: keyboard },
        ]}
      >
        <View style={styles.product}>
          <View style={styles.photo}>
            {!!product.photo && <Image source={{ uri: product.photo }} style={styles.picture} />}
          </View>
          <View style={styles.texts}>
            <Text bold numberOfLines={2}>
              {product.name}
            </Text>
            <Text color={colors.quietText}>{`${unit}/${product.cnt} ${t('order.count')}`}</Text>
          </View>
        </View>
        <Input
          value={code}
          onChange={enter}
          placeholder={t('order.qr_scan_full')}
          hasError={!!error}
          autoCorrect={false}
          autoCapitalize="none"
          renderPrefix={() => <DataMatrixMark size={rem(1.3)} color={colors.mildGray} />}
          testID="input_code"
        />
        <View style={styles.footer}>
          {error ? (
            <Text kind="d2" role="alert" numberOfLines={2} color={colors.error} style={styles.message}>
              {error}
            </Text>
          ) : (
            isWholeOrder &&
            place > 0 && <Text color={colors.quietText}>{`${place}${t('order.qr_counter')}${count}`}</Text>
          )}
          <ButtonKit.Submit
            title={t('common.next')}
            disabled={!code.trim()}
            disabledColor={colors.disabledGround}
            loading={isSending}
            onPress={() => void submit()}
            testID="btn_code_next"
          />
        </View>
      </View>
    </View>
  );
}

const PHOTO = rem(4.2);

const styles = StyleSheet.create({
  page: { flex: 1 },
  panel: {
    minHeight: rem(12.5),
    // Its round corners lie over the picture.
    marginTop: -rem(1),
    padding: spaces.l,
    gap: spaces.m,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.white,
  },
  wholePage: { flex: 1, marginTop: 0 },
  product: { flexDirection: 'row', gap: spaces.m },
  photo: {
    width: PHOTO,
    height: PHOTO,
    borderRadius: radii.field,
    overflow: 'hidden',
    backgroundColor: colors.light,
  },
  picture: { flex: 1 },
  texts: { flex: 1, justifyContent: 'center', gap: spaces.xs },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: spaces.l },
  message: { flex: 1 },
});
