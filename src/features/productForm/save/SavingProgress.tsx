import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { getShopOffertaLink } from '@/store/shop/selectors';
import { Button } from '@/ui/buttons/Button';
import { Screen } from '@/ui/screens/Screen';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces } from '@/ui/theme/theme';

interface Props {
  isSaved: boolean;
  isNew: boolean;
  /** What has gone out, from 0 to 1. */
  share: number;
  onLeave: () => void;
}

/** In place of the form while it is being sent, and once it has arrived. Nobody has to wait here. */
export function SavingProgress({ isSaved, isNew, share, onLeave }: Props) {
  const offer = useAppSelector(getShopOffertaLink);
  return (
    <Screen>
      <View style={styles.middle} aria-live="polite">
        {isSaved ? (
          <View style={styles.mark}>
            <FontAwesome name="check" size={rem(2.4)} color={colors.white} />
          </View>
        ) : (
          <CreatingProgressBar share={share} />
        )}
        <Text kind="h1" centered role="heading">
          {t(isSaved ? 'common.done' : isNew ? 'product.creating' : 'product.updatingTitle')}
        </Text>
        <Text centered color={colors.quietText}>
          {t(isSaved ? 'product.creatingReady' : 'product.creatingDesc')}
        </Text>
      </View>
      <View style={styles.foot}>
        <Button
          kind="outlined"
          title={t('product.creatingBtn')}
          onPress={onLeave}
          testID="btn_product_to_list"
        />
        <Text kind="d3" centered color={colors.quietText} role="link" onPress={() => links.open(offer)}>
          {t('product.oferta_1')}
          <Text kind="inherit" color={colors.greenText}>
            {t('product.oferta_2')}
          </Text>
          {t('product.oferta_3')}
        </Text>
      </View>
    </Screen>
  );
}

/** How much of the product and its photos has gone out. */
const CreatingProgressBar = ({ share }: { share: number }) => (
  <View role="progressbar" aria-valuenow={Math.round(share * 100)} style={styles.track}>
    <View style={[styles.bar, { width: `${Math.max(share, 0.05) * 100}%` }]} />
  </View>
);

const MARK = rem(5);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spaces.l, padding: spaces.xl },
  mark: {
    width: MARK,
    height: MARK,
    borderRadius: MARK / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.green,
  },
  track: { width: 161, height: 4, borderRadius: 2, backgroundColor: '#e9e9e9', overflow: 'hidden' },
  bar: { height: 4, borderRadius: 2, backgroundColor: '#FF7864' },
  foot: { gap: spaces.l, padding: spaces.l },
});
