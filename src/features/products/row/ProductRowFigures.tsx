import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces, textScale } from '@/ui/theme/theme';

import type { RowView } from './describeRow';

/** Texts that a browser enlarges so much leave room for two figures beside each other. */
const HAS_TWO_LINES = textScale > 1.5;

export const FIGURES_HEIGHT = rem(HAS_TWO_LINES ? 7 : 4.3) * textScale;

interface Props {
  view: RowView;
  id?: number;
  onAdvice: (keys: string[]) => void;
}

/** How the product did over the last month: quieter than what can be changed. */
export function ProductRowFigures({ view: { figures, advice }, id, onAdvice }: Props) {
  if (!figures) return null;
  return (
    <View style={styles.strip}>
      <View style={styles.month}>
        <MaterialIcons name="bar-chart" size={rem(0.8)} color={colors.quietText} />
        <Text color={colors.quietText} numberOfLines={1} style={styles.caption}>
          {t('product_in_list.month')}
        </Text>
      </View>
      {typeof figures === 'string' ? (
        <Text kind="d3" color={colors.quietText} numberOfLines={2} style={styles.missing}>
          {figures}
        </Text>
      ) : (
        <View style={styles.figures}>
          {figures.map(({ value, caption }) => (
            // A caption of several words in one line gives way to the others.
            <View
              key={caption}
              style={HAS_TWO_LINES ? styles.half : /^.+ .+$/.test(caption) && styles.wrapping}
            >
              <Text kind="d2" bold style={styles.value}>
                {value}
              </Text>
              <Text color={colors.quietText} numberOfLines={2} style={styles.caption}>
                {caption}
              </Text>
            </View>
          ))}
          {advice.length > 0 && (
            <Touchable
              feedback="fade"
              height={BUTTON}
              onPress={() => onAdvice(advice)}
              style={styles.advice}
              testID={`btn_product_advice_${id}`}
            >
              <Text bold color={colors.white} numberOfLines={1} style={styles.caption}>
                {t('product_in_list.recommendations')}
              </Text>
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
}

const BUTTON = rem(1.7);

const styles = StyleSheet.create({
  strip: {
    height: FIGURES_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spaces.s,
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.ground,
  },
  month: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  missing: { marginTop: rem(0.2), lineHeight: rem(0.98) },
  figures: {
    flexDirection: 'row',
    flexWrap: HAS_TWO_LINES ? 'wrap' : 'nowrap',
    justifyContent: 'space-between',
    columnGap: spaces.s,
    marginTop: rem(0.1),
  },
  half: { width: '47%' },
  wrapping: { flexShrink: 1 },
  value: { lineHeight: rem(1.1) },
  caption: { fontSize: rem(0.65), lineHeight: rem(0.82) },
  advice: {
    height: BUTTON,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingHorizontal: spaces.s,
    borderRadius: radii.button,
    backgroundColor: colors.negative,
  },
});
