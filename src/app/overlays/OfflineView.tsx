import { OverlayPage } from '@/app/overlays/OverlayPage';
import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { NoSignal } from '@/ui/pictures/NoSignal';
import { rem } from '@/ui/theme/theme';

interface Props {
  isFetching: boolean;
  fetch: () => void;
}

export function OfflineView({ isFetching, fetch }: Props) {
  return (
    <OverlayPage
      picture={<NoSignal width={rem(8)} />}
      title={`${t('net.error_title')}!`}
      text={t('net.error_text')}
      button={
        <Button
          kind="outlined"
          title={t('net.retry')}
          loading={isFetching}
          onPress={fetch}
          testID="btn_net_retry"
          layout={{ marginVertical: rem(1) }}
        />
      }
    />
  );
}
