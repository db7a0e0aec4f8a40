import { ScrollView, StyleSheet } from 'react-native';

import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { colors, sizes, spaces } from '@/ui/theme/theme';

interface Props {
  titles: readonly string[];
  active: number;
  onPress: (index: number) => void;
}

/** Turns between the parts of a form. */
export const TabsBar = ({ titles, active, onPress }: Props) => (
  <ScrollView
    horizontal
    role="tablist"
    showsHorizontalScrollIndicator={false}
    style={styles.line}
    contentContainerStyle={styles.row}
  >
    {titles.map((title, index) => (
      <Touchable
        key={title}
        role="tab"
        aria-selected={index === active}
        feedback="fade"
        onPress={() => onPress(index)}
        style={[styles.tab, index === active && styles.active]}
        testID={`tab_requisites_${index}`}
      >
        <Text bold={index === active} color={index === active ? colors.black : colors.quietText}>
          {title}
        </Text>
      </Touchable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  line: { flexGrow: 0, borderBottomWidth: 1, borderColor: colors.line },
  row: { flexGrow: 1, gap: spaces.l },
  tab: {
    minHeight: sizes.touch,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  active: { borderColor: colors.green },
});
