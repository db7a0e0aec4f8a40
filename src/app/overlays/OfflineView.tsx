import { OverlayPage } from '@/app/overlays/OverlayPage';
import { t } from '@/core/texts/i18n';
import { ButtonKit } from '@/ui/buttons/ButtonKit';
import { NoSignal } from '@/ui/pictures/NoSignal';
import { colors, rem } from '@/ui/theme/theme';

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
        <ButtonKit.Basis
          outline
          color={colors.green}
          loaderColor={colors.green}
          loading={isFetching}
          onPress={fetch}
          testID="btn_net_retry"
          layout={{ marginVertical: rem(1) }}
        >
          <ButtonKit.Content centered title={t('net.retry')} titleLayout={{ color: colors.green }} />
        </ButtonKit.Basis>
      }
    />
  );
}
