import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '../buttons/Button';
import { PullUp } from '../windows/PullUp';
import { Text } from '../texts/Text';
import { rem, spaces } from '../theme/theme';

interface Props {
  uid: string;
  picture: ReactNode;
  title: string;
  text: string;
  /** The quiet button, and the one that goes ahead. */
  later: { title: string; onPress: () => void };
  ahead: { title: string; onPress: () => void };
  /** The user closed the sheet without a choice. */
  onHide?: () => void;
  /** Swipe and back button still close a sheet without it. */
  hasCloseButton?: boolean;
}

/** A sheet that explains one thing and offers two ways on. */
export function ChoicePullUp(props: Props) {
  const { uid, picture, title, text, later, ahead, onHide, hasCloseButton } = props;
  return (
    <PullUp.Component
      uid={uid}
      showStatic
      isHideCloseBtn={!hasCloseButton}
      onHide={onHide}
      renderBtns={() => (
        <View style={styles.buttons}>
          <Button
            kind="outlined"
            title={later.title}
            width="48%"
            onPress={later.onPress}
            testID="btn_later"
          />
          <Button title={ahead.title} width="48%" onPress={ahead.onPress} testID="btn_ahead" />
        </View>
      )}
    >
      <View style={styles.content}>
        {picture}
        <Text kind="h3" bold centered>
          {title}
        </Text>
        <Text centered>{text}</Text>
      </View>
    </PullUp.Component>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.l,
    paddingHorizontal: rem(1.5),
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', padding: spaces.l },
});
