import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { didSucceed, getResult } from '@/core/request/envelope';
import { fetchCombined } from '@/store/autocomplete/addressSuggestionActions';
import { hasMaps } from '@/platform/maps/hasMaps';
import type { GeocoderAddress } from '@/store/autocomplete/geocoderAddress';
import { useAppSelector } from '@/store/hooks';
import {
  getShopAddressAutocompleteAddressFull,
  getShopAddressAutocompleteAddressValue,
  isShopAddressAutocompleteFetching,
} from '@/store/shop/selectors';
import * as shopAddressActions from '@/store/shop/shopAddressActions';
import { useRequest } from '@/store/useRequest';
import { useSuggestions } from '@/store/useSuggestions';
import { HeaderBackButton } from '@/ui/buttons/HeaderBackButton';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { Touchable } from '@/ui/buttons/Touchable';
import { Input } from '@/ui/fields/Input';
import type { InputHandle } from '@/ui/fields/Input/BaseInput';
import { AboveKeyboard } from '@/ui/lists/AboveKeyboard';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';
import { useIsOpen } from '@/ui/screens/useIsOpen';

import { canDeliverFrom } from './canDeliverFrom';

interface Props {
  onBack: () => void;
  onMap: () => void;
}

const SHORTEST = 3;
const MOST_SHOWN = 3;
const TYPING_PAUSE = 1000;

const textOf = ({ main, input }: GeocoderAddress) => main ?? input ?? '';

/** Finds the address by its first letters. A whole address leads back by itself. */
export function AddressSearch({ onBack, onMap }: Props) {
  const isOpen = useIsOpen();
  const send = useRequest({ isOpen });
  const chosen = useAppSelector(getShopAddressAutocompleteAddressValue) ?? '';
  const isChecking = useAppSelector(isShopAddressAutocompleteFetching);
  const [text, setText] = useState(chosen);
  const [isTyping, setTyping] = useState(false);
  const address = useAppSelector(getShopAddressAutocompleteAddressFull);
  /** Counts what the user does: the answer to a choice is for whoever still waits for it. */
  const step = useRef(0);
  const field = useRef<InputHandle>(null);
  const { suggestions, suggest, isLoading } = useSuggestions(fetchCombined, {
    pause: TYPING_PAUSE,
    shortest: SHORTEST,
  });

  const type = (typed: string) => {
    setText(typed);
    setTyping(true);
    step.current += 1;
    suggest(typed);
  };
  const choose = async (suggestion: GeocoderAddress) => {
    setText(`${textOf(suggestion)} `);
    setTyping(false);
    suggest('');
    const number = (step.current += 1);
    const answer = await send(
      shopAddressActions.setShopAutocompleteAddress({ ...suggestion, isNewFormat: true }),
    );
    if (!isOpen() || number !== step.current) return;
    if (suggestion.geo_id && !didSucceed(answer)) {
      // The list comes back, to choose from once more.
      type(textOf(suggestion));
    } else if (getResult<GeocoderAddress>({ payload: answer?.value })?.is_valid) onBack();
    else field.current?.focusInput();
  };
  const openMap = () => {
    Keyboard.dismiss();
    onMap();
  };

  const isLongEnough = text.trim().length >= SHORTEST;
  const isSearching = isTyping && isLongEnough;
  /** The chosen one lacks something, usually the number of the house. */
  const isIncomplete = !isTyping && isLongEnough && !isChecking && !canDeliverFrom(address);
  return (
    <AboveKeyboard>
      <View style={styles.head}>
        <HeaderBackButton onPress={onBack} testID="btn_address_back" />
        <Input
          ref={field}
          autoFocus
          hideInputAccessory
          title={t('reg.address_text')}
          value={text}
          onChange={type}
          loading={isLoading || isChecking}
          showClearBtn
          autoCorrect={false}
          layout={styles.input}
          testID="input_address"
        />
      </View>
      <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
        {!isLongEnough && (
          <Text centered color={colors.quietText} style={styles.tip}>
            {t('reg.addres_empty_tip')}
          </Text>
        )}
        {isSearching &&
          suggestions
            .slice(0, MOST_SHOWN)
            .map((suggestion, index) => (
              <Suggestion
                key={`${suggestion.geo_id}_${index}`}
                suggestion={suggestion}
                onPress={() => void choose(suggestion)}
                testID={`address_suggestion_${index}`}
              />
            ))}
        {(isIncomplete || (isSearching && !isLoading && !suggestions.length)) && (
          <Text centered style={styles.tip}>
            {`${t('reg.addres_missing_tip')} `}
            {hasMaps && <InlineLink onPress={openMap}>{t('reg.addres_missing_tip_btn')}</InlineLink>}
          </Text>
        )}
      </ScrollView>
      {hasMaps && (
        <Touchable feedback="fade" onPress={openMap} style={styles.map} testID="btn_open_map">
          <FontAwesome name="map-marker" size={rem(1.3)} color={colors.greenText} />
          <Text bold>{t('reg.open_map_btn')}</Text>
        </Touchable>
      )}
    </AboveKeyboard>
  );
}

interface SuggestionProps {
  suggestion: GeocoderAddress;
  onPress: () => void;
  testID: string;
}

const Suggestion = ({ suggestion, onPress, testID }: SuggestionProps) => (
  <Touchable feedback="fade" onPress={onPress} style={styles.suggestion} testID={testID}>
    <Text>{textOf(suggestion)}</Text>
    {!!suggestion.secondary && (
      <Text kind="d2" color={colors.quietText}>
        {suggestion.secondary}
      </Text>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingRight: spaces.l, paddingVertical: spaces.s },
  input: { flex: 1 },
  page: { flex: 1 },
  tip: { padding: spaces.xl },
  suggestion: {
    minHeight: rem(3),
    justifyContent: 'center',
    marginHorizontal: spaces.l,
    paddingVertical: spaces.s,
    borderBottomWidth: 1,
    borderColor: colors.line,
  },
  map: {
    minHeight: Math.max(rem(3), sizes.touch),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.s,
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
});
