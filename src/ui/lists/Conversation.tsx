import type { ReactNode, Ref } from 'react';
import { FlatList, StyleSheet, type FlatListProps } from 'react-native';

import { AboveKeyboard } from './AboveKeyboard';

export interface ConversationProps<Message> extends Omit<
  FlatListProps<Message>,
  'data' | 'inverted' | 'maintainVisibleContentPosition'
> {
  ref?: Ref<FlatList<Message>>;
  /** The newest first. A message keeps its key for good, also once the server has taken it. */
  messages: readonly Message[];
  keyExtractor: (message: Message) => string;
  /** Stands below the messages and rises with the keyboard. */
  composer?: ReactNode;
}

/** So near to the newest message, the next one comes into sight by itself. */
const NEAR = 80;

/**
 * Messages from the bottom upwards. Who reads older ones is left where he is, whatever comes at either end. Has to
 * reach to the bottom of the screen.
 */
export function Conversation<Message>({ messages, composer, style, ...rest }: ConversationProps<Message>) {
  return (
    <AboveKeyboard>
      <FlatList
        initialNumToRender={14}
        // A few rows at a time, so that a finger never waits for a batch of them.
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={30}
        windowSize={7}
        // Android would lose rows of a list that stands on its head.
        removeClippedSubviews={false}
        keyboardShouldPersistTaps="handled"
        {...rest}
        inverted
        data={messages}
        maintainVisibleContentPosition={KEEP_PLACE}
        style={[styles.list, style]}
      />
      {composer}
    </AboveKeyboard>
  );
}

const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: NEAR };

const styles = StyleSheet.create({
  list: { flex: 1 },
});
