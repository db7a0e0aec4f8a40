import {
  Fragment,
  startTransition,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

import { AboveKeyboard } from './AboveKeyboard';
import type { ConversationProps } from './Conversation';
import { NEAR, ROOM_BELOW } from './conversationRules';
import { useSight } from './useSight';

/** So many messages fill the screen, and so many more come at a time. */
const FIRST = 20;
const MORE = 10;

/**
 * Messages in the order of time, in a box that the browser itself scrolls from its lower end: what comes above moves
 * nothing. Older ones are drawn as the reader comes near to them, and stay.
 */
export function Conversation<Message>(props: ConversationProps<Message>) {
  const { ref, messages, keyExtractor, renderItem, opensAt = 0, beginning, composer } = props;
  const [count, setCount] = useState(FIRST + Math.max(0, opensAt));
  const drawn = useMemo(() => messages.slice(0, count), [messages, count]);
  const isWhole = count >= messages.length;
  const scroller = useRef<HTMLElement>(null);
  const rows = useRef<HTMLElement>(null);
  /** Where the reader is: so far from the lower end, and that is so far below the top of the newest message. */
  const place = useRef({ distance: 0, newest: '', below: 0 });

  /** How far the lower end is below the top of a message. */
  const measureBelow = (index: number) => {
    const { children, offsetHeight } = rows.current!;
    const row = children[children.length - 1 - index] as HTMLElement | undefined;
    return row ? offsetHeight - row.offsetTop : 0;
  };
  const lookAround = useSight(scroller, drawn, {
    keepPlace() {
      const { distance, newest, below } = place.current;
      const now = measureBelow(messages.findIndex((message) => keyExtractor(message) === newest));
      if (now === 0 || now === below) return;
      scroller.current!.scrollTop = distance > NEAR ? below - now - distance : 0;
    },
    look() {
      const { scrollTop, scrollHeight, clientHeight } = scroller.current!;
      const newest = messages.length ? keyExtractor(messages[0]) : '';
      place.current = { distance: -scrollTop, newest, below: measureBelow(0) };
      const isNearBeginning = scrollHeight + scrollTop < 3 * clientHeight;
      if (isNearBeginning && !isWhole) startTransition(() => setCount(count + MORE));
    },
  });
  const open = useEffectEvent(() => {
    scroller.current!.scrollTop = Math.min(0, ROOM_BELOW - measureBelow(opensAt - 1));
  });
  useLayoutEffect(() => open(), []);

  // At once: a way that takes time would end where the next message, come meanwhile, begins.
  useImperativeHandle(ref, () => ({ toNewest: () => scroller.current!.scrollTo({ top: 0 }) }));

  return (
    <AboveKeyboard>
      <View ref={scroller as never} {...{ onScroll: lookAround }} style={styles.list} testID={props.testID}>
        <View style={props.contentContainerStyle}>
          {isWhole && beginning}
          <View ref={rows as never}>
            {drawn
              .map((item, index) => (
                <Fragment key={keyExtractor(item)}>{renderItem({ item, index })}</Fragment>
              ))
              .reverse()}
          </View>
        </View>
      </View>
      {composer}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  list: {
    flex: 1,
    flexDirection: 'column-reverse',
    overflowX: 'hidden',
    overflowY: 'auto',
    overflowAnchor: 'none',
    transform: 'translateZ(0)',
  } as object,
});
