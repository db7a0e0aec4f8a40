import { useEffect } from 'react';

import { OverlayPage } from '@/app/overlays/OverlayPage';
import { t } from '@/core/texts/i18n';
import { updateApp } from '@/core/start/updateApp';
import { useAppSelector } from '@/store/hooks';
import { updater } from '@/store/updater/selectors';
import { Button } from '@/ui/buttons/Button';
import { UpdateApp } from '@/ui/pictures/UpdateApp';
import { usePullUp } from '@/ui/windows/PullUp';
import { rem } from '@/ui/theme/theme';

/** Covers the app for good once the server no longer serves this version. */
export function DeprecatedVersionOverlay() {
  const isDeprecated = useAppSelector((state) => Boolean(updater(state).showDeprecatedVersionModal));
  const { visible, hideAll } = usePullUp();

  // A sheet that opens later, as the orders list has some, would lie over this page.
  const isCovered = isDeprecated && Object.values(visible).includes(true);
  useEffect(() => {
    if (isCovered) void hideAll();
  }, [isCovered, hideAll]);

  if (!isDeprecated) return null;
  return (
    <OverlayPage
      picture={<UpdateApp width={rem(12.3)} />}
      title={t('deprecatedOverwrap.title')}
      text={t('deprecatedOverwrap.desc')}
      button={
        <Button
          title={t('deprecatedOverwrap.btn')}
          onPress={updateApp}
          testID="btn_update_app"
          layout={{ marginVertical: rem(1) }}
        />
      }
    />
  );
}
