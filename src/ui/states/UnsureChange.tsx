import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/i18n';

import { FailedLoad } from './FailedLoad';

interface Props {
  onRetry: () => void;
  layout?: StyleProp<ViewStyle>;
}

/** Nobody can say yet whether a change was done. It hasn't failed: whoever read so would send it once more. */
export const UnsureChange = ({ onRetry, layout }: Props) => (
  <FailedLoad reason={t('net.error_text')} onRetry={onRetry} layout={[styles.box, layout]} />
);

const styles = StyleSheet.create({
  box: { marginHorizontal: 0, marginBottom: 0 },
});
