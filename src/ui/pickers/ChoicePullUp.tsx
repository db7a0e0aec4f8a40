import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonKit } from '../buttons/ButtonKit';
import { PullUp } from '../windows/PullUp';
import { Text } from '../texts/Text';
import { colors, rem, spaces } from '../theme/theme';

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
          <ButtonKit.Basis
            outline
            width="48%"
            color={colors.green}
            onPress={later.onPress}
            testID="btn_later"
          >
            <ButtonKit.Content centered title={later.title} titleLayout={styles.quiet} />
          </ButtonKit.Basis>
          <ButtonKit.Basis width="48%" color={colors.green} onPress={ahead.onPress} testID="btn_ahead">
            <ButtonKit.Content centered title={ahead.title} titleLayout={styles.loud} />
          </ButtonKit.Basis>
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
  quiet: { color: colors.green },
  loud: { color: colors.white },
});
