import { t } from '@/core/texts/i18n';
import type { Percentage, SalesDetails } from '@/store/progress/types';

import { bonusExample, type ExampleCurrency } from './bonusExample';

export interface PercentageView extends Percentage {
  title: string;
  subtitle: string;
  /** Ends the subtitle in place of a full stop. */
  subtitleExtra?: string;
  secondaryText?: string;
  /** A calculation worked out line by line. */
  example?: string;
  /** Whether the shop may change it: `none` shows no way to, and a locked one stands still. */
  steps: 'free' | 'locked' | 'none';
}

/** What the shop pays and gives. Only who takes part in the programme has a say in the fee. */
export function describePercentages(
  { ovanti, commission, bonuses }: SalesDetails,
  currency?: ExampleCurrency,
): Partial<Record<'commission' | 'bonuses', PercentageView | null>> {
  const steps = ovanti?.isSwitchDisabled ? 'locked' : 'free';
  return {
    commission: commission && {
      ...commission,
      title: t('progress.salesSettings.commission_title'),
      subtitle: t('progress.salesSettings.commission_desc'),
      ...(ovanti?.isActive
        ? { steps, secondaryText: t('progress.salesSettings.commission_secondary') }
        : { steps: 'none' }),
    },
    bonuses: bonuses && {
      ...bonuses,
      steps,
      title: t('progress.salesSettings.bonuses_title'),
      ...(currency
        ? {
            subtitle: t('progress.salessettings.bonuses_desc_1_part_1'),
            subtitleExtra: t('progress.salessettings.bonuses_desc_1_part_2'),
            secondaryText: t('progress.salessettings.bonuses_desc_2'),
            example: bonusExample(currency),
          }
        : {
            subtitle: t('progress.salesSettings.bonuses_desc'),
            secondaryText: t('progress.salesSettings.bonuses_secondary'),
          }),
    },
  };
}
