import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text, type TextProps } from '@/ui/texts/Text';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { STEP_LOOKS, STEP_SIZE, STEPS, type Step } from './stepLooks';

interface Props {
  step: Step;
  title: string;
  children?: ReactNode;
}

/** The coloured block that says where the order stands and offers the next step. */
export function StatusBlock({ step, title, children }: Props) {
  const { color } = STEP_LOOKS[step];
  return (
    <View style={[styles.block, { backgroundColor: color }]}>
      <View style={styles.pointerRow}>
        <View
          style={[
            styles.pointer,
            { left: `${(STEPS.indexOf(step) / (STEPS.length - 1)) * 100}%`, backgroundColor: color },
          ]}
        />
      </View>
      <Text kind="h1" role="heading" level={2} style={styles.white}>
        {title}
      </Text>
      {children}
    </View>
  );
}

/** Text on a state's block. */
export const StatusText = ({ style, ...rest }: TextProps) => <Text {...rest} style={[styles.white, style]} />;

interface LinkProps {
  title: string;
  onPress: () => void;
  testID?: string;
}

/** The way that is taken less often, under the buttons of a block. */
export const StatusLink = ({ title, onPress, testID }: LinkProps) => (
  <Touchable feedback="fade" onPress={onPress} style={styles.link} testID={testID}>
    <StatusText centered bold style={styles.underlined}>
      {title}
    </StatusText>
  </Touchable>
);

const POINTER = rem(1.1);

const styles = StyleSheet.create({
  block: {
    borderRadius: radii.card,
    padding: spaces.l,
    gap: spaces.m,
  },
  pointerRow: { position: 'absolute', top: 0, left: rem(STEP_SIZE / 2), right: rem(STEP_SIZE / 2) },
  pointer: {
    position: 'absolute',
    top: -POINTER / 2,
    width: POINTER,
    height: POINTER,
    marginLeft: -POINTER / 2,
    borderRadius: 3,
    transform: [{ rotate: '45deg' }],
  },
  // White alone is lost on these grounds in the sun.
  white: {
    color: colors.white,
    textShadowColor: 'rgba(60, 30, 0, 0.4)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 2,
  },
  link: {
    minHeight: sizes.touch,
    marginVertical: -spaces.xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
  underlined: { textDecorationLine: 'underline' },
});
