import {
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import { FlatList, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { AboveKeyboard } from './AboveKeyboard';
import { NEAR, ROOM_BELOW } from './conversationRules';

export interface ConversationHandle {
  toNewest: () => void;
}

export interface ConversationProps<Message> {
  ref?: Ref<ConversationHandle>;
  /** The newest first. One that is under way gets another key once it has arrived, and has to stay as high. */
  messages: readonly Message[];
  keyExtractor: (message: Message) => string;
  /** Draws one element for each message. */
  renderItem: (row: { item: Message; index: number }) => ReactElement;
  /** The message below which the reader goes on; without one it is the newest. Counts only at first. */
  opensAt?: number;
  /** Stands above the oldest message. */
  beginning?: ReactElement;
  /** Stands below the messages and rises with the keyboard. */
  composer?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Rows near a place have to be drawn before it is known where it lies. */
const MEASURING = 100;

/**
 * Messages from the bottom upwards. Who reads older ones is left where he is, whatever comes at either end. Has to
 * reach to the bottom of the screen.
 */
export function Conversation<Message>(props: ConversationProps<Message>) {
  const { ref, messages, opensAt = 0, beginning, composer, ...rest } = props;
  const list = useRef<FlatList<Message>>(null);
  useImperativeHandle(ref, () => ({
    toNewest: () => list.current?.scrollToOffset({ offset: 0, animated: true }),
  }));
  const open = useCallback((index: number) => {
    list.current?.scrollToIndex({ index, animated: false, viewOffset: ROOM_BELOW });
  }, []);
  const first = useRef(opensAt);
  useEffect(() => {
    if (first.current <= 0) return undefined;
    const frame = requestAnimationFrame(() => open(first.current));
    return () => cancelAnimationFrame(frame);
  }, [open]);

  return (
    <AboveKeyboard>
      <FlatList
        ref={list}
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
        ListFooterComponent={beginning}
        maintainVisibleContentPosition={KEEP_PLACE}
        onScrollToIndexFailed={({ index, averageItemLength }) => {
          list.current?.scrollToOffset({ offset: averageItemLength * index, animated: false });
          setTimeout(() => open(index), MEASURING);
        }}
        style={styles.list}
      />
      {composer}
    </AboveKeyboard>
  );
}

const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: NEAR };

const styles = StyleSheet.create({
  list: { flex: 1 },
});
