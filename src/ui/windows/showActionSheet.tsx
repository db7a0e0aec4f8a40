import { ScrollView, StyleSheet, View } from 'react-native';

import type { DialogButton } from '@/platform/dialogs';

import { BottomCard } from './BottomCard';
import { Text } from '../texts/Text';
import { colors, rem, spaces } from '../theme/theme';
import { Touchable } from '../buttons/Touchable';
import { windows } from './windows';

interface Options {
  title?: string;
  /** The colour of the actions. */
  tintColor?: string;
}

/**
 * A menu of actions at the bottom edge. The one with the style `cancel` stands apart, and is also what a press beside
 * the menu means.
 */
export function showActionSheet(
  actions: DialogButton[],
  { title, tintColor = colors.greenText }: Options = {},
) {
  const cancel = actions.find(({ style }) => style === 'cancel');
  const rest = actions.filter((action) => action !== cancel);
  const colorOf = ({ style }: DialogButton) => (style === 'destructive' ? colors.error : tintColor);

  windows.open((onClosed) => (
    <BottomCard label={title} onDismiss={cancel?.onPress} onClosed={onClosed}>
      {(close) => {
        const draw = (action: DialogButton, color: string, isFirst = false) => (
          <Touchable
            key={action.text}
            feedback="fade"
            onPress={() => close(action.onPress)}
            style={[styles.action, !isFirst && styles.line]}
          >
            <Text centered bold={action === cancel} color={color}>
              {action.text}
            </Text>
          </Touchable>
        );
        return (
          <>
            {!!title && (
              <Text kind="d2" centered color={colors.quietText} style={styles.title}>
                {title}
              </Text>
            )}
            <ScrollView bounces={false} style={styles.list}>
              {rest.map((action, index) => draw(action, colorOf(action), index === 0))}
            </ScrollView>
            {cancel && <View style={styles.cancel}>{draw(cancel, colors.black, true)}</View>}
          </>
        );
      }}
    </BottomCard>
  ));
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: spaces.l, paddingVertical: spaces.s },
  list: { flexGrow: 0 },
  action: { minHeight: rem(3.2), justifyContent: 'center', paddingHorizontal: spaces.l },
  line: { borderTopWidth: 1, borderColor: colors.line },
  cancel: { borderTopWidth: spaces.s, borderColor: colors.ground },
});
