import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';

import { DotsLoader } from '@/ui/states/DotsLoader';
import { fadeColor } from '@/ui/theme/fadeColor';
import { colors, radii, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { contentSizesOf, SIZE, type ContentSizes } from './sizes';

export interface BasisProps {
  /** One of `SIZE`: the height, from which the content takes its fonts. */
  size?: number;
  /** Fills the button, or draws its border with `outline`. */
  color?: string;
  outline?: boolean;
  /** The ground of an outlined button. */
  backgroundColor?: string;
  borderColor?: string;
  borderWidth?: number;
  borderStyle?: ViewStyle['borderStyle'];
  disabled?: boolean;
  disabledColor?: string;
  loading?: boolean;
  loaderColor?: string;
  paddingHorizontal?: number;
  width?: DimensionValue;
  /** False only draws the button. */
  interactive?: boolean;
  hidden?: boolean;
  layout?: StyleProp<ViewStyle>;
  testID?: string;
  onPress?: () => void;
  /** One element, usually `Content`; it receives `sizes`. */
  children?: ReactNode;
}

type Child = ReactElement<{ sizes?: ContentSizes; title?: unknown }>;

export function Basis(props: BasisProps) {
  const {
    size = SIZE.MD,
    disabled,
    loading,
    loaderColor = colors.loader,
    hidden,
    interactive = true,
  } = props;
  if (hidden) return null;

  const child = isValidElement(props.children) ? (props.children as Child) : undefined;
  const style = [styles.frame, lookOf(props), { minHeight: size, width: props.width }, props.layout];
  const body = (
    <>
      {child && (
        // Behind the loader the content keeps its place, so that the button keeps its width.
        <View style={[styles.content, loading && styles.held]} aria-hidden={loading || undefined}>
          {typeof child.type === 'string' ? child : cloneElement(child, { sizes: contentSizesOf(size) })}
        </View>
      )}
      {loading && (
        <View style={styles.loader}>
          <DotsLoader itemLayout={{ backgroundColor: loaderColor }} />
        </View>
      )}
    </>
  );

  if (!interactive) {
    return (
      <View testID={props.testID} style={style}>
        {body}
      </View>
    );
  }
  const title = child?.props.title;
  return (
    <Touchable
      testID={props.testID}
      aria-label={loading && typeof title === 'string' ? title : undefined}
      aria-busy={loading}
      disabled={loading || disabled}
      height={size}
      onPress={() => props.onPress?.()}
      style={style}
    >
      {body}
    </Touchable>
  );
}

function lookOf(props: BasisProps): ViewStyle {
  const { color, disabled, disabledColor, outline, paddingHorizontal = spaces.m } = props;
  const shown = disabled ? (disabledColor ?? fadeColor(color)) : color;
  if (outline) {
    return {
      paddingHorizontal,
      backgroundColor: props.backgroundColor,
      borderColor: shown,
      borderWidth: 1,
      borderStyle: 'solid',
    };
  }
  const { borderColor, borderWidth, borderStyle } = props;
  return { paddingHorizontal, backgroundColor: shown, borderColor, borderWidth, borderStyle };
}

const styles = StyleSheet.create({
  // Only a title of several lines needs it.
  frame: { borderRadius: radii.button, justifyContent: 'center', paddingVertical: spaces.xs },
  content: { flexGrow: 1, justifyContent: 'center' },
  held: { opacity: 0 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
