import { t } from '@/core/texts/i18n';
import { useCopy } from '../texts/useCopy';

import { IconButton } from './IconButton';

/** Stands beside the text that it copies. */
export function CopyButton({ text, testID }: { text: string; testID?: string }) {
  const { copy } = useCopy();
  return (
    <IconButton
      icon="content-copy"
      label={t('common.copy')}
      onPress={() => void copy(text)}
      testID={testID}
    />
  );
}
