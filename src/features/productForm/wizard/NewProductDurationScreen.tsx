import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { t } from '@/core/texts/i18n';
import { PRODUCT_TYPE } from '@/store/products/productConstants';

import { ChoiceRow } from './ChoiceRow';
import { FirstPhotos } from './FirstPhotos';
import { useWizard } from './useWizard';
import { WizardPage } from './WizardPage';

const KINDS = [
  { value: PRODUCT_TYPE.DEFAULT, title: 'product.durationRegularTitle', text: 'product.durationRegularDesc' },
  { value: PRODUCT_TYPE.FAST, title: 'product.durationReadyTitle', text: 'product.durationReadyDesc' },
] as const;

/** The third question, for what may stand ready on the counter: is it made to order, or made already? */
export function NewProductDurationScreen() {
  const { range_type_id = '' } = useRouteParams<'NewProductDuration'>();
  const { write, finish } = useWizard();
  return (
    <>
      <WizardPage title={t('product.durationFormTitle')}>
        {KINDS.map(({ value, title, text }) => (
          <ChoiceRow
            key={value}
            title={t(title)}
            text={t(text)}
            onPress={() => {
              write({ product_type: value });
              finish(range_type_id);
            }}
            testID={`product_duration_${value}`}
          />
        ))}
      </WizardPage>
      <FirstPhotos />
    </>
  );
}
