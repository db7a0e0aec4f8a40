import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { Text } from '@/ui/texts/Text';
import { colors, spaces } from '@/ui/theme/theme';

interface Props {
  title: string;
  text: string;
  onSubmit: () => void;
}

/** Something to know before a form. The header's button leads on too, where there is one. */
export function FinanceInfoLayout({ title, text, onSubmit }: Props) {
  useHeaderSubmit({ isFilled: true, isDirty: false, onSubmit });
  return (
    <FormScreenLayout
      isFilled
      btnSubmitTitle={t('common.next')}
      onSubmit={onSubmit}
      submitTestID="btn_finance_info_next"
      renderContent={() => (
        <>
          <Text kind="h1" role="heading" style={styles.title}>
            {title}
          </Text>
          <Text color={colors.quietText}>{text}</Text>
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({ title: { marginBottom: spaces.m } });
