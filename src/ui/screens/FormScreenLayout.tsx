import { useState, type ReactNode, type Ref } from 'react';
import {
  Platform,
  StyleSheet,
  View,
  type ScrollViewProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { t } from '@/core/texts/i18n';

import { ButtonKit } from '../buttons/ButtonKit';
import { BottomBar } from '../sections/BottomBar';
import { DotsLoader } from '../states/DotsLoader';
import { KeyboardAwareScrollView, type ScrollHandle } from './KeyboardAwareScrollView';
import { Screen } from './Screen';
import { Text } from '../texts/Text';
import { colors, radii, rem, spaces } from '../theme/theme';

interface Props {
  renderContent: () => ReactNode;
  /** A grey lead over the fields. */
  title?: string;
  /** Draws the lead; receives its style. */
  renderTitle?: (style: StyleProp<TextStyle>) => ReactNode;
  renderFooter?: () => ReactNode;
  onSubmit?: () => void;
  /** The form is complete: it can be sent. */
  isFilled?: boolean;
  submitBtnDisabled?: boolean;
  /** The form is being sent. */
  isFetching?: boolean;
  /** There is nothing to show yet. */
  isLoading?: boolean;
  hideSubmitBtn?: boolean;
  btnSubmitTitle?: string;
  mode?: string;
  submitTestID?: string;
  largeSubmit?: boolean;
  /** More room between the field in use and the keyboard. */
  pushUp?: number;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  /** Takes the user to a place of the form. */
  scrollRef?: Ref<ScrollHandle>;
}

const PUSH_UP = Platform.OS === 'ios' ? rem(1) : 0;

/**
 * A form over the whole screen. Once it is complete it has a button: a small one floats over the form, a large one would
 * cover a whole line and stands below.
 */
export function FormScreenLayout({ scrollRef, ...props }: Props) {
  const { title, renderTitle, isFilled, hideSubmitBtn, mode, largeSubmit, pushUp = PUSH_UP } = props;
  const [isKeyboardShown, setKeyboardShown] = useState(false);

  if (props.isLoading) {
    return (
      <View style={styles.loading}>
        <DotsLoader />
      </View>
    );
  }
  const hasSubmit = !isKeyboardShown && !!isFilled && !hideSubmitBtn;
  const submit = (
    <ButtonKit.Submit
      title={props.btnSubmitTitle ?? t(mode === 'edit' ? 'common.save' : 'common.next')}
      disabled={props.submitBtnDisabled}
      disabledColor={colors.disabledGround}
      loading={props.isFetching}
      onPress={props.onSubmit}
      layout={largeSubmit && styles.large}
      testID={props.submitTestID}
    />
  );
  return (
    <Screen edges={EDGES}>
      <KeyboardAwareScrollView
        ref={scrollRef}
        extraScrollHeight={pushUp}
        keyboardShouldPersistTaps={props.keyboardShouldPersistTaps ?? 'handled'}
        contentContainerStyle={styles.content}
        onKeyboardChange={setKeyboardShown}
        isUnderButton={hasSubmit && !largeSubmit}
      >
        {renderTitle ? renderTitle(styles.lead) : !!title && <Text style={styles.lead}>{title}</Text>}
        {props.renderContent()}
        {props.renderFooter?.()}
        <View style={largeSubmit ? styles.end : styles.spacer} />
      </KeyboardAwareScrollView>
      {hasSubmit && largeSubmit && <BottomBar>{submit}</BottomBar>}
      {hasSubmit && !largeSubmit && <View style={styles.submit}>{submit}</View>}
    </Screen>
  );
}

/** The header keeps clear of the top. */
const EDGES = ['bottom'] as const;

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  content: { paddingHorizontal: spaces.l, paddingTop: spaces.s },
  lead: { color: colors.quietText, marginBottom: spaces.l },
  // What is pressed above it may reach into it.
  spacer: { pointerEvents: 'none', height: rem(6) },
  end: { height: spaces.xl },
  // Its own ground: a faded button would let the form shine through.
  submit: {
    position: 'absolute',
    right: spaces.l,
    bottom: spaces.l,
    borderRadius: radii.button,
    backgroundColor: colors.white,
    boxShadow: '0 3px 10px rgba(20, 60, 60, 0.25)',
  },
  large: { flex: 1 },
});
