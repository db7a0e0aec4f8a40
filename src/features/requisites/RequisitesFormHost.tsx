import { useState } from 'react';
import { Keyboard, Platform, View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useRouteParams } from '@/core/navigation/useAppNavigation';
import { dialogs } from '@/platform/dialogs';
import { StepHeader } from '@/features/registration/StepHeader';
import { fetchAccountExtended, fetchAll } from '@/store/financeNew/financeActions';
import { useAppSelector } from '@/store/hooks';
import { isBYCountry } from '@/store/shop/countrySelectors';
import { useLoading } from '@/store/useLoading';
import { Tabs } from '@/ui/fields/Tabs';
import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import { SafeAreaContainer } from '@/ui/screens/SafeAreaContainer';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';
import { FailedScreen } from '@/ui/states/FailedScreen';
import { Loaded } from '@/ui/states/Loaded';
import { rem } from '@/ui/theme/theme';

import { RequisitesContent } from './RequisitesContent';
import { TradeRegisterView } from './tradeRegister/TradeRegisterView';
import { useTradeRegister } from './tradeRegister/useTradeRegister';
import { useRequisitesForm } from './useRequisitesForm';

export interface RequisitesFormProps {
  /** Set in the settings, whose header sends the form; without it the form is a step of the registration. */
  mode?: 'edit';
  /** Called once the server has taken the requisites: leads on from the screen. */
  onSuccess: () => void;
}

const LAST_STEP = 2;
const PUSH_UP = Platform.OS === 'ios' ? rem(10.5) : rem(8);

/**
 * The requisites of the bank account that a shop is paid to, as its country asks for them. The route's `business_form`
 * chooses the fields.
 */
export function RequisitesFormHost({ mode, onSuccess }: RequisitesFormProps) {
  const isEditMode = mode === 'edit';
  const { business_form: businessForm } = useRouteParams<'SettingsFinanceAccount'>();
  const isBelarus = useAppSelector(isBYCountry);
  const account = useLoading(fetchAll());
  const tradeRegister = useLoading(fetchAccountExtended(), { when: isBelarus });

  const form = useRequisitesForm(businessForm, isEditMode);
  const register = useTradeRegister(tradeRegister.isLoaded);
  const [isRegisterShown, setRegisterShown] = useState(false);
  const [isSaved, setSaved] = useState(false);

  const shown = isRegisterShown ? register : form;
  const other = isRegisterShown ? form : register;
  const save = async () => {
    Keyboard.dismiss();
    setSaved(false);
    if (!(await shown.save())) return;
    if (!other.isTyped) return setSaved(true);
    // The other part has yet to be saved.
    dialogs.alert(t('settings.success'), undefined, [{ text: t('common.ok') }]);
    setRegisterShown(!isRegisterShown);
  };
  useHeaderSubmit({
    isFilled: shown.isFilled,
    // A half-filled form is kept: there is nothing to ask.
    isDirty: (form.isTyped && form.isFilled) || register.isTyped,
    isFetching: form.isFetching || register.isSaving,
    isSuccessful: isSaved,
    onSubmit: () => void save(),
    onDrop: register.forget,
    onSuccess,
  });

  const page =
    account.hasFailed && !account.isLoaded ? (
      <FailedScreen onRetry={() => void account.retry()} />
    ) : (
      <FormScreenLayout
        pushUp={PUSH_UP}
        isLoading={account.isLoading}
        renderContent={() => (
          <RequisitesContent
            form={form}
            canSave={shown.isFilled}
            onSave={() => void save()}
            tabs={
              isBelarus && (
                <Tabs
                  isFlush
                  items={[
                    { value: 0, title: t('requisites_rb.tab.main') },
                    { value: 1, title: t('requisites_rb.tab.trade_reg') },
                  ]}
                  value={isRegisterShown ? 1 : 0}
                  onPress={(index) => setRegisterShown(index === 1)}
                  testID="tab_requisites"
                />
              )
            }
            otherTab={
              isRegisterShown ? (
                <Loaded isKnown={false} {...tradeRegister}>
                  <TradeRegisterView register={register} />
                </Loaded>
              ) : undefined
            }
          />
        )}
      />
    );
  if (isEditMode) return page;
  return (
    <View style={{ flex: 1 }}>
      <SafeAreaContainer>
        <StepHeader showBack countActive={LAST_STEP} />
      </SafeAreaContainer>
      {page}
    </View>
  );
}
