import FontAwesome from '@expo/vector-icons/FontAwesome';
import {
  use,
  useEffect,
  useId,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import {
  ActivityIndicator,
  Animated,
  Platform,
  Pressable,
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputKeyPressEvent,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { t } from '@/core/texts/i18n';
import { device } from '@/platform/device';
import { Text } from '@/ui/texts/Text';
import { colors, fontFamily, fontSizes, radii, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { KeyboardBar } from './KeyboardBar';
import { applyRules, type TextRules } from './typedText';
import { TypingContext } from './TypingContext';
import { useCaret } from './useCaret';
import { useNativeDriver } from '../../gestures/useNativeDriver';

type Native = Pick<
  TextInputProps,
  | 'placeholder'
  | 'placeholderTextColor'
  | 'keyboardType'
  | 'multiline'
  | 'textAlignVertical'
  | 'maxLength'
  | 'editable'
  | 'autoFocus'
  | 'autoCorrect'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'textContentType'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'contextMenuHidden'
  | 'testID'
>;

export interface InputProps extends Native, TextRules {
  value?: string;
  /** The new text, and the field's name: forms have one handler for all their fields. */
  onChange?: (text: string, name?: string) => void;
  name?: string;
  /** The label: it lies in the empty field and makes room for the text. */
  title?: string;
  hasError?: boolean;
  /** No error look while the user is busy mending it. */
  hideFocusedError?: boolean;
  loading?: boolean;
  onStart?: () => void;
  onEnd?: () => void;
  /** A fixed text in front of the value. */
  prefix?: string;
  renderPrefix?: () => ReactNode;
  /** Draws the prefix as it is, without the box around it. */
  resetPrefixContainer?: boolean;
  showClearBtn?: boolean;
  /** The clear button is there also while the field is empty. */
  forceClearBtn?: boolean;
  onClear?: () => void;
  /** No "Done" bar over the keyboard of iOS. */
  hideInputAccessory?: boolean;
  /** Takes the Enter key of a computer, which otherwise begins a line; with Shift it still does. */
  onEnter?: () => void;
  /** A text area that grows with its text (phones do that by themselves). */
  autoGrow?: boolean;
  blurOnSubmit?: boolean;
  layout?: StyleProp<ViewStyle>;
  inputLayout?: StyleProp<TextStyle>;
  ref?: Ref<InputHandle>;
}

export interface InputHandle {
  focusInput: () => void;
  blurInput: () => void;
  isFocused: () => boolean;
}

/** Every text field of the app. */
export function BaseInput(props: InputProps) {
  const { value = '', onChange, name, title, placeholder, editable = true, multiline, loading } = props;
  const { showClearBtn, forceClearBtn, onClear, onStart, onEnd, ref } = props;
  const input = useRef<TextInput>(null);
  const caret = useCaret(input, value);
  const tellTyping = use(TypingContext);
  const [isFocused, setFocused] = useState(false);
  const barID = useId();
  const hasBar = Platform.OS === 'ios' && !props.hideInputAccessory;

  useImperativeHandle(ref, () => ({
    focusInput: () => input.current?.focus(),
    blurInput: () => input.current?.blur(),
    isFocused: () => input.current?.isFocused() ?? false,
  }));

  const hasPrefix = !!props.prefix || !!props.renderPrefix;
  const isRaised = isFocused || value !== '' || !!placeholder || hasPrefix;
  const hasError = !!props.hasError && !(props.hideFocusedError && isFocused);

  return (
    <Pressable
      // A touch beside the text means the text; for a screen reader and the tab key the text itself is enough.
      accessible={false}
      tabIndex={-1}
      disabled={!editable}
      onPress={() => input.current?.focus()}
      style={[
        styles.field,
        multiline && styles.area,
        isFocused && styles.focused,
        !editable && styles.readOnly,
        hasError && styles.failed,
        hasError && isFocused && styles.failedFocused,
        props.layout,
      ]}
    >
      {props.renderPrefix && (
        <View style={!props.resetPrefixContainer && styles.prefix}>{props.renderPrefix()}</View>
      )}
      <View style={[styles.column, multiline && styles.columnOfArea, multiline && !title && styles.untitled]}>
        {!!title && <Label title={title} isRaised={isRaised} hasError={hasError} isFocused={isFocused} />}
        <View style={styles.line}>
          {!!props.prefix && (
            <Text style={!props.resetPrefixContainer && styles.textPrefix}>{props.prefix}</Text>
          )}
          <TextInput
            ref={input}
            value={value}
            onChangeText={(text) => {
              caret.remember();
              tellTyping();
              onChange?.(applyRules(text, props), name);
            }}
            onFocus={() => {
              setFocused(true);
              onStart?.();
            }}
            onBlur={() => {
              setFocused(false);
              onEnd?.();
            }}
            aria-label={title || placeholder}
            {...{ 'aria-invalid': hasError }}
            placeholder={placeholder}
            placeholderTextColor={props.placeholderTextColor ?? colors.label}
            keyboardType={props.keyboardType}
            multiline={multiline}
            textAlignVertical={props.textAlignVertical ?? (multiline ? 'top' : undefined)}
            maxLength={props.maxLength}
            editable={editable}
            autoFocus={props.autoFocus}
            autoCorrect={props.autoCorrect}
            autoCapitalize={props.autoCapitalize}
            autoComplete={props.autoComplete}
            textContentType={props.textContentType}
            returnKeyType={props.returnKeyType}
            onKeyPress={device.isComputer && props.onEnter ? onEnterKey(props.onEnter) : undefined}
            onSubmitEditing={props.onSubmitEditing}
            submitBehavior={
              props.blurOnSubmit == null ? undefined : props.blurOnSubmit ? 'blurAndSubmit' : 'submit'
            }
            contextMenuHidden={props.contextMenuHidden}
            inputAccessoryViewID={hasBar ? barID : undefined}
            selectionColor={colors.green}
            testID={props.testID}
            style={[
              styles.text,
              multiline && styles.textOfArea,
              props.autoGrow && growing,
              !editable && styles.readOnlyText,
              props.inputLayout,
            ]}
          />
          {hasBar && <KeyboardBar id={barID} />}
        </View>
      </View>
      {loading && <ActivityIndicator color={colors.green} style={styles.mark} />}
      {(forceClearBtn || (showClearBtn && value !== '')) && editable && (
        <Touchable
          aria-label={t('common.delete')}
          feedback="fade"
          onPress={() => {
            onChange?.(props.minValue ?? '', name);
            onClear?.();
            if (!forceClearBtn) input.current?.focus();
          }}
          style={styles.clear}
        >
          <FontAwesome name="times-circle" size={rem(1.2)} color={colors.disabled} />
        </Touchable>
      )}
    </Pressable>
  );
}

/** Not while the key only ends a word that is put together from several strokes. */
const onEnterKey = (act: () => void) => (event: TextInputKeyPressEvent) => {
  const { key, shiftKey, isComposing } = event.nativeEvent as Partial<KeyboardEvent>;
  if (key !== 'Enter' || shiftKey || isComposing) return;
  event.preventDefault();
  act();
};

interface LabelProps {
  title: string;
  isRaised: boolean;
  isFocused: boolean;
  hasError: boolean;
}

/** Keeps its place in the column, so a long label takes the lines it needs; only its drawing moves. */
function Label({ title, isRaised, isFocused, hasError }: LabelProps) {
  const [rise] = useState(() => new Animated.Value(isRaised ? 1 : 0));
  useEffect(() => {
    Animated.timing(rise, {
      toValue: isRaised ? 1 : 0,
      duration: 140,
      useNativeDriver,
    }).start();
  }, [rise, isRaised]);

  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [LINE / 2, 0] });
  const scale = rise.interpolate({ inputRange: [0, 1], outputRange: [LABEL_GROWTH, 1] });
  const color = hasError ? colors.error : isFocused ? colors.greenText : colors.label;
  return (
    <Animated.View
      aria-hidden
      style={[styles.label, { transform: [{ translateY }, { scale }], transformOrigin: 'left center' }]}
    >
      <Text color={color} style={styles.labelText}>
        {title}
      </Text>
    </Animated.View>
  );
}

const LINE = rem(1.5);
const LABEL_GROWTH = 1.2;

/** Only a browser has to be told; React Native's types don't know the property. */
const growing = Platform.OS === 'web' ? ({ fieldSizing: 'content' } as TextStyle) : undefined;

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rem(3.2),
    paddingHorizontal: spaces.m,
    borderWidth: 1,
    borderColor: colors.fieldLine,
    borderRadius: radii.field,
    backgroundColor: colors.white,
  },
  area: { alignItems: 'flex-start' },
  focused: { borderColor: colors.green, boxShadow: '0 0 0 3px rgba(36, 183, 168, 0.16)' },
  failed: { borderColor: colors.error },
  failedFocused: { boxShadow: '0 0 0 3px rgba(213, 49, 31, 0.12)' },
  readOnly: { backgroundColor: colors.ground, borderColor: colors.line },
  prefix: { marginRight: spaces.s },
  column: { flex: 1, paddingVertical: rem(0.3) },
  columnOfArea: { alignSelf: 'stretch' },
  untitled: { paddingVertical: spaces.s },
  label: { pointerEvents: 'none', alignSelf: 'flex-start', maxWidth: `${100 / LABEL_GROWTH}%` },
  labelText: { fontSize: rem(0.8), lineHeight: rem(1.05) },
  line: { flexDirection: 'row', flexGrow: 1, alignItems: 'center' },
  textPrefix: { marginRight: spaces.xs },
  text: {
    flex: 1,
    // A browser's field would keep its usual width, and push the form aside where that is too much.
    minWidth: 0,
    minHeight: LINE,
    padding: 0,
    margin: 0,
    color: colors.black,
    fontFamily,
    fontSize: fontSizes.d1,
    includeFontPadding: false,
    outlineWidth: 0,
  },
  textOfArea: { alignSelf: 'stretch', lineHeight: rem(1.4) },
  readOnlyText: { color: colors.label },
  mark: { marginLeft: spaces.s },
  clear: {
    width: rem(2.4),
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: -spaces.m,
  },
});
