import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/texts/i18n';
import { links } from '@/platform/links';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { ChangedDocument } from '@/store/termsChangesAgreement/termsChangesAgreementRequests';
import {
  getTermsChangesAgreementItems,
  getTermsState,
  isTermsChangesAgreementFetching,
  isTermsChangesAgreementUpdating,
} from '@/store/termsChangesAgreement/selectors';
import * as termsChangesAgreementActions from '@/store/termsChangesAgreement/termsChangesAgreementActions';
import { useRequest } from '@/store/useRequest';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { DotsLoader } from '@/ui/states/DotsLoader';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { PullUp } from '@/ui/windows/PullUp';
import { Text } from '@/ui/texts/Text';
import { colors, hairline, rem, spaces } from '@/ui/theme/theme';
import { Touchable } from '@/ui/buttons/Touchable';

import { formatServerDate } from './formatServerDate';

interface Props {
  /** The list of documents didn't come. */
  hasFailed: boolean;
  onRetry: () => void;
}

/** The changed documents, and the user's agreement to them. */
export function TermsChangesPullUp(props: Props) {
  const dispatch = useAppDispatch();
  const terms = useAppSelector(getTermsState);
  const putOff = () => void dispatch(termsChangesAgreementActions.skip()).catch(() => undefined);
  return (
    <PullUp.Component
      fillAll
      renderCustomContent
      keepHeader
      uid={PullUp.UID.TERMS_CHANGES_AGREE}
      isUserHideDisabled={terms === 'overdue'}
      onHide={terms === 'new' ? putOff : undefined}
      closeTestID="btn_terms_close"
    >
      <TermsChanges {...props} />
    </PullUp.Component>
  );
}

function TermsChanges({ hasFailed, onRetry }: Props) {
  const send = useRequest();
  const { bottom } = useSafeAreaInsets();
  const documents = useAppSelector(getTermsChangesAgreementItems);
  const isFetching = useAppSelector(isTermsChangesAgreementFetching);
  const isUpdating = useAppSelector(isTermsChangesAgreementUpdating);

  if (isFetching) return <DotsLoader layout={styles.loader} />;
  return (
    <View style={styles.page}>
      <Text kind="h3" role="heading" style={styles.title}>
        {t('document_update_moda.title')}
      </Text>
      {hasFailed && <FailedLoad onRetry={onRetry} />}
      <ScrollView contentContainerStyle={styles.list}>
        {documents.length > 0 && <Text>{t('document_update_moda.desc')}</Text>}
        {documents.map((document) => (
          <DocumentLine key={document.document_id} {...document} />
        ))}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: spaces.l + bottom }]}>
        <Text kind="d3" color={colors.quietText}>
          {t('document_update_moda.change_agreement_text')}
        </Text>
        <ButtonKit.Submit
          title={t('document_update_moda.read_btn')}
          loading={isUpdating}
          // Afterwards the store holds nothing to agree to, which closes the sheet.
          onPress={() => void send(termsChangesAgreementActions.accept())}
          testID="btn_terms_agree"
        />
      </View>
    </View>
  );
}

const DocumentLine = ({ change_date: date, title, link }: ChangedDocument) => (
  <Touchable role="link" feedback="fade" onPress={() => void links.open(link)} style={styles.document}>
    <Text>
      {`${formatServerDate(date, 'DD.MM.YYYY')} ${t('document_update_moda.docs_list_updated')} `}
      <Text kind="inherit" bold color={colors.greenText}>
        {title}
      </Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  loader: { alignSelf: 'center', marginTop: '50%' },
  page: { flex: 1 },
  title: { paddingHorizontal: rem(1), paddingBottom: spaces.m },
  list: { paddingHorizontal: rem(1), paddingBottom: spaces.l },
  document: {
    minHeight: rem(3.2),
    justifyContent: 'center',
    paddingVertical: spaces.s,
    borderBottomWidth: hairline,
    borderColor: colors.line,
  },
  footer: {
    gap: spaces.s,
    paddingHorizontal: rem(1),
    paddingTop: spaces.m,
    borderTopWidth: hairline,
    borderColor: colors.line,
  },
});
