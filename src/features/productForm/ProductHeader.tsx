import FontAwesome from '@expo/vector-icons/FontAwesome';
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { HeaderBackButton } from '@/ui/buttons/HeaderBackButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { SafeAreaContainer } from '@/ui/screens/SafeAreaContainer';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';

interface Props {
  title?: string;
  /** What kind of product it is. */
  groupName?: string;
  typeName?: string;
  /** In place of the way to the screen before. */
  onBack?: () => void;
  /** Offers to change the kind of product. */
  onChange?: () => void;
  layout?: StyleProp<ViewStyle>;
}

/** The top of the screens that make and show a product. */
export function ProductHeader({ title, groupName, typeName, onBack, onChange, layout }: Props) {
  const { goBack } = useAppNavigation();
  const kind = [groupName, typeName].filter(Boolean).join(' · ');
  return (
    <SafeAreaContainer safeAreaColor={colors.white} layout={[styles.header, layout]}>
      <HeaderBackButton onPress={onBack ?? goBack} testID="btn_product_back" />
      <View style={styles.texts}>
        {!!title && (
          <Text bold centered numberOfLines={1} role="heading" level={1}>
            {title}
          </Text>
        )}
        {!!kind && (
          <View style={styles.kind}>
            <Text kind="d2" centered numberOfLines={2} color={colors.quietText} style={styles.kindText}>
              {kind}
            </Text>
            {onChange && (
              <Touchable
                aria-label={`${t('common.edit')}: ${kind}`}
                feedback="fade"
                onPress={onChange}
                style={styles.change}
                testID="btn_product_change_type"
              >
                <View style={styles.disc}>
                  <FontAwesome name="pencil" size={rem(0.8)} color={colors.greenText} />
                </View>
              </Touchable>
            )}
          </View>
        )}
      </View>
      {/* Keeps the middle in the middle. */}
      <View style={styles.counterweight} />
    </SafeAreaContainer>
  );
}

const PENCIL = rem(1.6);
/** A finger's size, without taking the room. */
const OVERLAP = -(sizes.touch - PENCIL) / 2;

const styles = StyleSheet.create({
  // As high as a browser's other headers.
  header: { minHeight: Platform.OS === 'web' ? 64 : rem(3), flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, alignItems: 'center', paddingVertical: spaces.xs },
  kind: { flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  kindText: { flexShrink: 1 },
  change: {
    width: sizes.touch,
    height: sizes.touch,
    margin: OVERLAP,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: PENCIL,
    height: PENCIL,
    borderRadius: PENCIL / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.chosenGround,
  },
  counterweight: { width: rem(3) },
});
