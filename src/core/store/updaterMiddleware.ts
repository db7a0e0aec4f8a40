import { t } from '@/core/texts/i18n';
import type { Step } from '@/core/store/types';
import { updateApp } from '@/core/start/updateApp';
import { device } from '@/platform/device';
import { dialogs } from '@/platform/dialogs';

/** After the named actions, offers a newer version of the app when there is one, each version once in a run. */
export function createUpdaterMiddleware<State>(
  types: string[],
  readVersion: (state: State) => { hasNew?: unknown; actual?: unknown; showDeprecatedVersionModal?: unknown },
): Step<State> {
  const offered = new Set<unknown>();
  return ({ getState }) =>
    (next) =>
    (action) => {
      const returned = next(action);
      if (types.includes(action.type)) {
        const { hasNew, actual, showDeprecatedVersionModal } = readVersion(getState());
        if (hasNew && !showDeprecatedVersionModal && !offered.has(actual)) {
          offered.add(actual);
          dialogs.alert(
            '',
            t('updater.title'),
            [
              { text: t('updater.later'), style: device.platform === 'ios' ? 'destructive' : 'default' },
              { text: t('updater.update'), style: 'default', onPress: updateApp },
            ],
            { isLasting: true },
          );
        }
      }
      return returned;
    };
}
