import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { isUserCourier } from '@/store/role/selectors';
import { Button } from '@/ui/buttons/Button';
import { useReveal } from '@/ui/screens/useReveal';
import { Text } from '@/ui/texts/Text';
import { colors, rem, spaces, textScale } from '@/ui/theme/theme';
import { useChange } from '@/ui/time/useChange';

const TRANSPORTS = [
  { title: 'delivery.car', courier: 11, shop: 21 },
  { title: 'delivery.transport', courier: 12, shop: 22 },
  { title: 'delivery.bicycle', courier: 13, shop: 24 },
  { title: 'delivery.walk', courier: 10, shop: 20 },
] as const;

interface Props {
  isShown: boolean;
  /** The code of a way; 0 for none. */
  chosen: number;
  onChoose: (code: number) => void;
}

/** How the order travels. On a low screen it comes up below the edge, or where the sheet's button will lie. */
export function TransportChoice({ isShown, chosen, onChoose }: Props) {
  const role = useAppSelector(isUserCourier) ? 'courier' : 'shop';
  const section = useRef<View>(null);
  const reveal = useReveal();
  useChange(isShown, () => {
    if (isShown) reveal(section.current);
  });

  if (!isShown) return null;
  return (
    <View ref={section} style={styles.section}>
      <Text kind="h3">{t('delivery.choose_transport')}</Text>
      <Text kind="d2" color={colors.quietText}>
        {t('delivery.choose_transport_desc')}
      </Text>
      <View style={styles.transports}>
        {TRANSPORTS.map(({ title, [role]: code }) => (
          <TransportButton
            key={code}
            code={code}
            title={t(title)}
            isSelected={code === chosen}
            onPress={() => onChoose(code)}
          />
        ))}
      </View>
    </View>
  );
}

interface TransportProps {
  code: number;
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

const TransportButton = ({ code, title, isSelected, onPress }: TransportProps) => (
  <Button
    kind={isSelected ? 'main' : 'quiet'}
    height={TRANSPORT_HEIGHT}
    title={title}
    titleLayout={[styles.transportText, isSelected && styles.transportChosen]}
    layout={styles.transport}
    onPress={onPress}
    testID={`delivery_type_${code}`}
  />
);

const TRANSPORT_HEIGHT = rem(2.3333);

const styles = StyleSheet.create({
  section: { gap: spaces.m, marginTop: spaces.l },
  transports: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces.m, marginTop: spaces.s },
  transport: { flexGrow: 1, width: rem(8.8) * textScale, borderRadius: TRANSPORT_HEIGHT / 2 },
  transportText: { fontSize: rem(0.9), fontWeight: 'normal' },
  transportChosen: { fontWeight: 'bold' },
});
