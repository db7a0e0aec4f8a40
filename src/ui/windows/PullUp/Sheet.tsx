import { useCallback, useEffect, useId, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Modal,
  PanResponder,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useInWork } from '@/core/navigation/screensInWork';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { CLOSE_STRIP, CloseButton } from '@/ui/buttons/CloseButton';
import { TypingContext } from '@/ui/fields/Input/TypingContext';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { PhoneColumn } from '@/ui/screens/PhoneColumn';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';
import { Boundary } from '@/ui/states/Boundary';
import { FailedScreen } from '@/ui/states/FailedScreen';
import { useBackButton } from '@/ui/screens/useBackButton';
import { useIsScreenShown } from '@/core/navigation/useIsScreenShown';

import { usePullUp } from './context';
import { SheetTitle } from './SheetTitle';
import { useTurn } from './useTurn';
import { pulledOnly } from '../../gestures/pulledOnly';
import { useNativeDriver } from '../../gestures/useNativeDriver';

export interface SheetProps {
  uid: string;
  /** Mounted while the sheet is on screen. */
  children: ReactNode;
  /** Reaches the top of the screen. */
  fillAll?: boolean;
  /** Where the sheet begins, from the top of the screen. */
  headerIndent?: number;
  submitTitle?: string;
  /**
   * Receives the sheet's own hide, and decides whether and when to close. It closes only what was submitted: after a slow
   * answer the user may have closed the sheet, and opened it anew for something else.
   */
  onSubmit?: (hide: () => Promise<void>) => void;
  submitTestID?: string;
  /** The form is complete: it can be sent. */
  isFilled?: boolean;
  /** The submit button is there also while the form is incomplete. */
  showDisabledSubmit?: boolean;
  isFetching?: boolean;
  submitBtnLayout?: StyleProp<ViewStyle>;
  /** The owner's buttons in place of the submit button. */
  renderBtns?: () => ReactNode;
  /** Called whenever the sheet closes itself, not when its owner hides it. */
  onHide?: () => void;
  /** The sheet only tells `onHide`, and its owner hides it. */
  isAutohideDisabled?: boolean;
  /** The user can't close it. */
  isUserHideDisabled?: boolean;
  isHideCloseBtn?: boolean;
  isSwipeDisabled?: boolean;
  closeTestID?: string;
  /** A plain container in place of the scroll view. */
  showStatic?: boolean;
  disableScrollView?: boolean;
  extraScrollHeight?: number;
  /** The children fill the sheet, without anything around them. */
  renderCustomContent?: boolean;
  /** With `renderCustomContent`: the header strip and the close button stay. */
  keepHeader?: boolean;
}

/**
 * A sheet that slides up over its screen while the app's map marks its id as visible. It leaves when another screen is
 * opened over that one, and is there again on the way back.
 */
export function Sheet(props: SheetProps) {
  const isScreenShown = useIsScreenShown();
  const isOpen = usePullUp().isVisible(props.uid);
  const isVisible = isOpen && isScreenShown;
  const [isTyped, setTyped] = useState(false);
  const markTyped = useCallback(() => setTyped(true), []);
  if (isTyped && !isOpen) setTyped(false);
  useInWork(isTyped);
  const [isDrawn, setDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setDrawn(true);
  const hasTurn = useTurn(props.uid, isDrawn);
  // Closed before it came up.
  if (isDrawn && !isVisible && !hasTurn) setDrawn(false);
  if (!hasTurn) return null;
  return (
    <TypingContext value={markTyped}>
      <SheetWindow {...props} isVisible={isVisible} onGone={() => setDrawn(false)} />
    </TypingContext>
  );
}

const BELOW = rem(2);
const LEAVING = 220;
/** A phone knows where things lie once they rest, and a spring would tremble on for long. */
const atRest = { restDisplacementThreshold: 0.5, restSpeedThreshold: 5 };

/** A mouse that pulls the sheet would select the texts that it passes. */
const withoutSelection =
  Platform.OS === 'web'
    ? { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }
    : {};

type WindowProps = SheetProps & { isVisible: boolean; onGone: () => void };

function SheetWindow(props: WindowProps) {
  const { uid, isVisible, isUserHideDisabled, isAutohideDisabled, keepHeader } = props;
  const pullUp = usePullUp();
  const title = useId();
  const insets = useSafeAreaInsets();
  const isBare = !!props.renderCustomContent && !keepHeader;
  const top = useTop(props, isBare, insets.top);
  const { shift, settle } = useSlide(isVisible, props.onGone);

  const hide = () => {
    // A second tap on a sheet that is leaving closes nothing any more.
    if (!pullUp.isVisible(uid)) return pullUp.hide(uid);
    props.onHide?.();
    return isAutohideDisabled ? Promise.resolve() : pullUp.hide(uid);
  };
  const submit = () => {
    const opening = pullUp.openingOf(uid);
    props.onSubmit?.(() => (pullUp.openingOf(uid) === opening ? hide() : Promise.resolve()));
  };
  const hideByUser = () => {
    if (!isUserHideDisabled) hide();
  };
  useBackButton(hideByUser, isVisible);

  const canSwipe = !props.isSwipeDisabled && !isUserHideDisabled;
  const stripTop = Math.max(0, insets.top - top);
  const pull = usePull(shift, {
    // Only the strip at the top is pulled: what lies below may scroll or turn by itself.
    reach: canSwipe ? top + stripTop + CLOSE_STRIP : 0,
    onPulled(isFarEnough) {
      if (isFarEnough) hide();
      if (!isFarEnough || isAutohideDisabled) settle();
    },
  });

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onRequestClose={hideByUser}
    >
      <PhoneColumn style={{ paddingTop: top }}>
        <Animated.View
          {...pull}
          // A browser moves the focus to the first thing that takes it: the sheet itself, not the button to leave.
          tabIndex={-1}
          role="group"
          aria-labelledby={title}
          accessibilityViewIsModal
          onAccessibilityEscape={hideByUser}
          style={[
            styles.sheet,
            isBare && top === 0 && styles.square,
            !isVisible && styles.leaving,
            { transform: [{ translateY: shift }] },
          ]}
        >
          {!isBare && (
            <View {...withoutSelection} style={[styles.strip, pulledOnly, { marginTop: stripTop }]}>
              {canSwipe && <View style={styles.grip} />}
              {!isUserHideDisabled && !props.isHideCloseBtn && (
                <CloseButton onPress={() => hide()} testID={props.closeTestID} />
              )}
            </View>
          )}
          <SheetTitle value={title}>
            <Boundary renderFailure={(retry) => <FailedScreen onRetry={retry} />}>
              {props.renderCustomContent ? (
                props.children
              ) : (
                <Body {...props} submit={submit} bottomInset={insets.bottom} />
              )}
            </Boundary>
          </SheetTitle>
        </Animated.View>
      </PhoneColumn>
    </Modal>
  );
}

/** Where the sheet begins: usually it leaves the header of the screen in sight. */
function useTop({ headerIndent, fillAll }: SheetProps, isBare: boolean, topInset: number) {
  const window = useWindowDimensions();
  if (headerIndent != null) return headerIndent;
  return fillAll || isBare ? 0 : getDefaultHeaderHeight(window, false, topInset) + 5;
}

/** Springs the sheet in, follows the finger, and lets it leave from wherever it is. */
function useSlide(isVisible: boolean, onGone: () => void) {
  const { height } = useWindowDimensions();
  const [shift] = useState(() => new Animated.Value(height));

  const settle = () =>
    Animated.spring(shift, { toValue: 0, speed: 16, bounciness: 3, useNativeDriver, ...atRest }).start();

  useEffect(() => {
    if (isVisible) {
      settle();
      return;
    }
    Animated.timing(shift, {
      toValue: height,
      duration: LEAVING,
      easing: Easing.in(Easing.quad),
      useNativeDriver,
    }).start();
    const timer = setTimeout(onGone, LEAVING);
    return () => clearTimeout(timer);
    // Only the change of visibility moves the sheet.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isVisible]);

  return { shift, settle };
}

interface Pull {
  /** Down to which height of the screen a pull may begin. */
  reach: number;
  onPulled: (isFarEnough: boolean) => void;
}

/** The handlers of a view that follows the finger downwards; they last through a whole pull. */
function usePull(shift: Animated.Value, pull: Pull) {
  const latest = useRef(pull);
  useEffect(() => {
    latest.current = pull;
  });
  // The handlers read the latest values when a finger moves, never while drawing.
  // eslint-disable-next-line react-hooks/refs
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: ({ nativeEvent }, { dx, dy }) =>
        dy > 6 && dy > Math.abs(dx) && nativeEvent.pageY - dy < latest.current.reach,
      onPanResponderMove: (_event, { dy }) => shift.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => latest.current.onPulled(dy > 110 || vy > 0.6),
      onPanResponderTerminationRequest: () => false,
      onPanResponderTerminate: () => latest.current.onPulled(false),
    }),
  );
  return panHandlers;
}

type BodyProps = SheetProps & { submit: () => void; bottomInset: number };

function Body(props: BodyProps) {
  const { children, onSubmit, isFilled, showStatic, submit, bottomInset } = props;
  const [isKeyboardShown, setKeyboardShown] = useState(false);
  const hasSubmit = !!props.showDisabledSubmit || (!!isFilled && !!onSubmit);
  const hasFloating = hasSubmit && !isKeyboardShown && !props.renderBtns;
  return (
    <View style={[styles.body, { paddingBottom: bottomInset }]}>
      {showStatic ? (
        <View style={styles.static}>{children}</View>
      ) : (
        <KeyboardAwareScrollView
          returnsToStart
          scrollEnabled={!props.disableScrollView}
          extraScrollHeight={props.extraScrollHeight}
          onKeyboardChange={setKeyboardShown}
          isUnderButton={hasFloating}
        >
          {children}
          {/* The owner's buttons stand below the text, the submit button lies over it. */}
          <View style={props.renderBtns ? styles.gap : styles.spacer} />
        </KeyboardAwareScrollView>
      )}
      {!isKeyboardShown &&
        (props.renderBtns
          ? props.renderBtns()
          : hasSubmit && (
              <ButtonKit.Submit
                title={props.submitTitle}
                disabled={!isFilled || !onSubmit}
                disabledColor={colors.disabledGround}
                loading={props.isFetching}
                testID={props.submitTestID}
                onPress={submit}
                layout={[styles.submit, { bottom: spaces.l + bottomInset }, props.submitBtnLayout]}
              />
            ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    outlineWidth: 0,
    // The spring lifts the sheet a little too far: there is more of it below.
    marginBottom: -BELOW,
    paddingBottom: BELOW,
    backgroundColor: colors.white,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    boxShadow: '0 -4px 24px rgba(20, 40, 45, 0.2)',
  },
  square: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  leaving: { pointerEvents: 'none' },
  strip: { height: CLOSE_STRIP },
  grip: {
    position: 'absolute',
    top: spaces.s,
    alignSelf: 'center',
    width: rem(2.4),
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.light,
  },
  body: { flex: 1 },
  static: { flex: 1 },
  // What is pressed above them may reach into them.
  spacer: { pointerEvents: 'none', height: rem(6.3334) },
  gap: { pointerEvents: 'none', height: spaces.m },
  submit: {
    position: 'absolute',
    right: spaces.l,
    boxShadow: '0 3px 10px rgba(20, 60, 60, 0.25)',
  },
});
