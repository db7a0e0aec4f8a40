import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { reportError } from '@/core/request/reportError';
import { tellFailure } from '@/core/request/tellFailure';
import { t } from '@/core/texts/i18n';
import { useAppSelector } from '@/store/hooks';
import { PRODUCT_TYPE } from '@/store/products/productConstants';
import { getNewProductsForm, getProductTypesData } from '@/store/products/selectors';
import type { RangeType } from '@/store/products/types';

import { ChoiceRow } from './ChoiceRow';
import { FirstPhotos } from './FirstPhotos';
import { useWizard } from './useWizard';
import { WizardPage } from './WizardPage';

/** The second question about a new product: which type of its group it is. */
export function NewProductTypeScreen() {
  const { navigate } = useAppNavigation();
  const { items, name } = useAppSelector(getProductTypesData);
  const { product_type } = useAppSelector(getNewProductsForm);
  const { write, finish, isChanging, productID } = useWizard();

  const choose = ({ id, is_ready }: RangeType) => {
    if (!id) {
      reportError({ testScreen: 'NewProductType', range_type_id: 'empty' });
      tellFailure();
      navigate('ProductsList');
      return;
    }
    write({ type: id, product_type: PRODUCT_TYPE.DEFAULT });
    // A regular product stays one when only its type changes.
    if (!is_ready || (isChanging && product_type === PRODUCT_TYPE.DEFAULT)) finish(id);
    else if (isChanging)
      navigate('NewProductDuration', {
        mode: 'productPreview',
        productID: productID ?? null,
        range_type_id: id,
      });
    else navigate('NewProductDuration', { range_type_id: id });
  };

  return (
    <>
      <WizardPage title={t('product.typeFormTitle')} text={`${t('product.group')} ${name}`}>
        {items.map((type) => (
          <ChoiceRow
            key={type.id}
            title={type.name}
            text={type.description}
            onPress={() => choose(type)}
            testID={`product_type_${type.id}`}
          />
        ))}
      </WizardPage>
      <FirstPhotos />
    </>
  );
}
