import { t } from '@/core/texts/i18n';
import type { Step } from '@/core/store/types';
import { openStorePage } from '@/core/start/openStorePage';
import { device } from '@/platform/device';
import { dialogs } from '@/platform/dialogs';

/** After the named actions, offers a newer version of the app when there is one. */
export function createUpdaterMiddleware<State>(
  types: string[],
  readVersion: (state: State) => { hasNew?: unknown; showDeprecatedVersionModal?: unknown },
): Step<State> {
  return ({ getState }) =>
    (next) =>
    (action) => {
      const returned = next(action);
      if (types.includes(action.type)) {
        const { hasNew, showDeprecatedVersionModal } = readVersion(getState());
        if (hasNew && !showDeprecatedVersionModal) {
          dialogs.alert(
            '',
            t('updater.title'),
            [
              { text: t('updater.later'), style: device.platform === 'ios' ? 'destructive' : 'default' },
              { text: t('updater.update'), style: 'default', onPress: () => void openStorePage() },
            ],
            { isLasting: true },
          );
        }
      }
      return returned;
    };
}
