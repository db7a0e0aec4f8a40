import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { links } from '@/platform/links';
import { lacksMarkingCodes } from '@/store/ordersNew/lacksMarkingCodes';
import { STATUS } from '@/store/ordersNew/orderConstants';
import type { OrderProduct, OrderStatus, OrderUID } from '@/store/ordersNew/orderTypes';
import { Price } from '@/ui/texts/Price';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { CountAndPrice } from './CountAndPrice';
import { DataMatrixMark } from './DataMatrixMark';
import { OrderProductPhoto } from './OrderProductPhoto';
import { ProductLine } from './ProductLine';

interface Props {
  data: OrderProduct;
  currency: string;
  isUserCourier: boolean;
  hideTopLine?: boolean;
  /** For main products only, like the two below. */
  openProductQRPreview?: (line: OrderProduct['order_item_id']) => void;
  inAppStatus?: OrderStatus;
  orderUID?: OrderUID;
  /** For additional products only. */
  isPickup?: boolean;
}

/** This product has no page, whatever its link says. */
const WITHOUT_PAGE = 6000;
const WITH_PAGE = [1, 2];

const hasPage = ({ url_full, id, type }: OrderProduct) =>
  !!url_full && id !== WITHOUT_PAGE && WITH_PAGE.includes(type ?? 0);

/** A line of the order. */
export function OrderProductRow(props: Props) {
  const { data, currency, isUserCourier, hideTopLine, isPickup } = props;
  const { name, desc, filling, photo, cnt, sum, url_full: url = '' } = data;
  const isDelivery = !!data.is_delivery;
  if (isDelivery && isPickup) return null;

  const hasMark =
    !!props.orderUID &&
    !!data.is_code_nomenclature &&
    !isUserCourier &&
    props.inAppStatus !== STATUS.NEW &&
    !!data.code_nomenclature;
  const line = (
    <ProductLine
      hideTopLine={hideTopLine}
      picture={<OrderProductPhoto photo={photo} isDeliveryType={isDelivery} />}
    >
      <Text bold style={hasMark && styles.besideMark}>
        {name}
      </Text>
      {!!desc && (
        <Text kind="d2" color={colors.quietText}>
          {desc}
        </Text>
      )}
      {!!filling && (
        <Text kind="d2">
          <Text kind="inherit" bold>{`🍰 ${t('order.filling_title')}:\n`}</Text>
          {filling}
        </Text>
      )}
      <CountAndPrice count={cnt}>
        {!isUserCourier && !!Number(sum) && <Price bold value={sum} currency={currency} />}
      </CountAndPrice>
    </ProductLine>
  );
  return (
    <View>
      {hasPage(data) ? (
        <Touchable role="link" feedback="fade" onPress={() => void links.open(url)}>
          {line}
        </Touchable>
      ) : (
        line
      )}
      {hasMark && <MarkButton {...props} />}
    </View>
  );
}

/** Whether every unit has its marking code, and the way to them or to the missing ones. */
function MarkButton({ data, orderUID, openProductQRPreview }: Props) {
  const { navigate } = useAppNavigation();
  const isComplete = !lacksMarkingCodes([data]);
  const scan = () => {
    if (orderUID) navigate('QRScanner', { mode: 'setOne', order_item_id: data.order_item_id, orderUID });
  };
  return (
    <Touchable
      aria-label={t('order.qr_code')}
      feedback="fade"
      onPress={() => (isComplete ? openProductQRPreview?.(data.order_item_id) : scan())}
      style={styles.mark}
      testID={isComplete ? 'btn_codes_complete' : 'btn_codes_missing'}
    >
      <View style={[styles.markGround, isComplete && styles.complete]}>
        <DataMatrixMark size={rem(1.4)} color={isComplete ? colors.white : colors.quietText} />
      </View>
    </Touchable>
  );
}

const MARK = rem(2);

const styles = StyleSheet.create({
  besideMark: { paddingRight: MARK + spaces.s },
  mark: {
    position: 'absolute',
    top: spaces.m - (sizes.touch - MARK) / 2,
    right: -(sizes.touch - MARK) / 2,
    width: sizes.touch,
    height: sizes.touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  markGround: {
    width: MARK,
    height: MARK,
    borderRadius: radii.field,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.light,
  },
  complete: { backgroundColor: colors.green },
});
