import FontAwesome from '@expo/vector-icons/FontAwesome';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { appStart } from '@/core/start/appStart';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import {
  getTermsChangesAgreementExpireDate,
  getTermsChangesAgreementItems,
  getTermsState,
  isTermsChangesAgreementFetching,
} from '@/store/termsChangesAgreement/selectors';
import * as termsChangesAgreementActions from '@/store/termsChangesAgreement/termsChangesAgreementActions';
import { useLoading } from '@/store/useLoading';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, rem, sizes, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { formatServerDate } from './formatServerDate';
import { TermsChangesPullUp } from './TermsChangesPullUp';

const { TERMS_CHANGES_AGREE } = PullUp.UID;

/**
 * Reminds of changed documents that wait for an agreement, and brings the sheet in which they are read. Whoever hasn't
 * seen them, or can't put them off any longer, meets the sheet at once.
 */
export function TermsChangesBanner() {
  const { show, hide, isVisible } = usePullUp();
  const isFocused = useIsFocused();
  const terms = useAppSelector(getTermsState);
  const deadline = useAppSelector(getTermsChangesAgreementExpireDate);
  const hasDocuments = useAppSelector(getTermsChangesAgreementItems).length > 0;
  const isFetching = useAppSelector(isTermsChangesAgreementFetching);
  const { hasFailed, retry: load } = useLoading(termsChangesAgreementActions.fetch(), { when: false });

  const isAsked = terms !== 'agreed';
  const hasArrived = useRef(false);
  const [isOpener, setOpener] = useState(false);

  const open = () => {
    void load();
    setOpener(true);
    show(TERMS_CHANGES_AGREE);
  };

  const follow = useEffectEvent(() => {
    const opens = !hasArrived.current && (terms === 'new' || terms === 'overdue');
    hasArrived.current = true;
    if (opens) open();
    else if (isAsked && !hasDocuments) appStart.after(() => void load());
    // Agreed, here or on another device, or logged out.
    if (!isAsked && isVisible(TERMS_CHANGES_AGREE)) void hide(TERMS_CHANGES_AGREE);
  });
  useEffect(() => follow(), [isAsked]);

  if (!isAsked) return null;
  const day = deadline ? formatServerDate(deadline, 'D MMMM') : '';
  return (
    <>
      {terms !== 'new' && (
        <Touchable
          feedback="fade"
          disabled={isFetching}
          onPress={open}
          style={styles.bar}
          testID="btn_terms_changes"
        >
          <Text kind="d2" style={styles.text}>
            {`${t('document_update_moda.banner_text')} ${day}`}
          </Text>
          <FontAwesome name="angle-right" size={rem(1.3)} color={colors.black} />
        </Touchable>
      )}
      {/* Other tabs have their own banner with the same sheet: one at a time is enough. One that must be agreed to stays
          over whatever screen opens next. */}
      {(isFocused || (terms === 'overdue' && isOpener)) && (
        <TermsChangesPullUp hasFailed={hasFailed} onRetry={load} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    paddingHorizontal: rem(1),
    paddingVertical: spaces.s,
    backgroundColor: '#FFCCC7',
  },
  text: { flex: 1 },
});
