import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import type { PeriodStats } from '@/store/progress/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';
import { HintTooltip } from '@/ui/windows/HintTooltip';

import { showFigure } from '../showFigure';

type Cell = [title: string, value: string | undefined];

interface Props {
  title: string;
  hint: string;
  /** A percentage at the end of the title's line. */
  share?: string;
  large: Cell[];
  small: Cell[];
  testID: string;
}

/** Some figures under one title, and what they mean behind an "i". */
function StatsInfoBlock({ title, hint, share, large, small, testID }: Props) {
  const [isHintOpen, setHintOpen] = useState(false);
  const toggle = () => setHintOpen(!isHintOpen);
  return (
    <View testID={testID}>
      <View style={styles.head}>
        <Touchable
          aria-expanded={isHintOpen}
          feedback="fade"
          onPress={toggle}
          style={styles.title}
          testID={`${testID}_hint`}
        >
          <Text kind="h3" style={styles.words}>
            {title}
          </Text>
          <MaterialIcons name="info-outline" size={rem(1.25)} color={colors.quietIcon} />
        </Touchable>
        {!!share && <Text kind="h3">{share}%</Text>}
      </View>
      <Cells cells={large} />
      <Cells cells={small} />
      <HintTooltip
        isVisible={isHintOpen}
        onPress={toggle}
        text={hint}
        position="bottom"
        hideClose
        layout={styles.hint}
        pointerLayout={styles.pointer}
        contentLayout={styles.bubble}
      />
    </View>
  );
}

const Cells = ({ cells }: { cells: Cell[] }) => (
  <View style={styles.cells}>
    {cells.map(([title, value]) => (
      <View key={title} style={styles.cell}>
        <Text kind="h3">{showFigure(value)}</Text>
        <Text kind="d3" color={colors.quietText}>
          {title}
        </Text>
      </View>
    ))}
  </View>
);

export const ConversionBlock = ({ stats: { conversion } }: { stats: PeriodStats }) => (
  <StatsInfoBlock
    title={t('progress.statsTab.conversionBlock.title')}
    hint={t('progress.statsTab.conversionBlock.hint')}
    share={conversion.percentage}
    large={[
      [t('progress.statsTab.conversionBlock.list'), conversion.list_views],
      [t('progress.statsTab.conversionBlock.shop'), conversion.shop_views],
    ]}
    small={[
      [t('progress.statsTab.conversionBlock.products'), conversion.products_views],
      [t('progress.statsTab.conversionBlock.cart'), conversion.selected_products],
      [t('progress.statsTab.conversionBlock.purchase'), conversion.payed_products],
    ]}
    testID="stats_conversion"
  />
);

export const ClientsBlock = ({ stats: { clients } }: { stats: PeriodStats }) => (
  <StatsInfoBlock
    title={t('progress.statsTab.clientsBlock.title')}
    hint={t('progress.statsTab.clientsBlock.hint')}
    large={[
      [t('progress.statsTab.clientsBlock.all'), clients.all],
      [t('progress.statsTab.clientsBlock.new'), clients.new],
    ]}
    small={[
      [t('progress.statsTab.clientsBlock.second'), clients.second_purchase],
      [t('progress.statsTab.clientsBlock.third'), clients.third_purchase],
      [t('progress.statsTab.clientsBlock.regular'), clients.regular],
    ]}
    testID="stats_clients"
  />
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spaces.m },
  title: { flex: 1, minHeight: sizes.touch, flexDirection: 'row', alignItems: 'center', gap: spaces.s },
  words: { flexShrink: 1 },
  cells: { flexDirection: 'row', gap: spaces.s, marginBottom: spaces.s },
  cell: {
    flex: 1,
    minHeight: rem(4.2),
    gap: spaces.xs,
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: colors.ground,
  },
  hint: { top: sizes.touch - rem(0.4), left: 0, right: 0, paddingHorizontal: 0 },
  pointer: { marginLeft: rem(1), borderBottomColor: colors.black },
  bubble: { backgroundColor: colors.black },
});
