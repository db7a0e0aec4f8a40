import { View } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getChatHelpID } from '@/store/chats/selectors';
import { useAppSelector } from '@/store/hooks';
import { isRussiaCountry } from '@/store/shop/countrySelectors';
import { TextLink } from '@/ui/buttons/TextLink';

import { RequisitesFieldView } from './fields/RequisitesFieldView';
import { FormSection } from './FormSection';
import { SELF_EMPLOYED } from './SELF_EMPLOYED';
import type { RequisitesGroup } from './tables/RequisitesTable';
import type { RequisitesForm } from './useRequisitesForm';

interface Props {
  form: RequisitesForm;
  /** Keeps where a field lies, by its name. */
  onPlace: (name: string, view: View | null) => void;
}

/** The fields that the country asks for. */
export const RequisitesGroups = ({ form, onPlace }: Props) =>
  form.table?.map((group, index) => (
    // Two groups may have one key.
    <Group key={index} group={group} form={form} onPlace={onPlace} />
  ));

function Group({ group, form, onPlace }: Props & { group: RequisitesGroup }) {
  const { navigate } = useAppNavigation();
  const helpChat = useAppSelector(getChatHelpID);
  const isFromTaxService =
    useAppSelector(isRussiaCountry) && form.businessForm === SELF_EMPLOYED && group.key === 'personal';
  const taxNote = form.isEditMode
    ? t('profile.requisites.personal_data_text')
    : t('profile.requisites.change_data_text');
  const chatText = form.isEditMode ? group.chatText : undefined;
  return (
    <FormSection
      title={group.name}
      notes={[isFromTaxService ? taxNote : undefined, group.subtitle, chatText]}
      link={
        chatText && (
          <TextLink onPress={() => navigate('Chat', { id: helpChat })} testID="btn_requisites_chat">
            {t('reg.go_to_chat')}
          </TextLink>
        )
      }
    >
      {group.items.map((item) => (
        <View key={item.name} ref={(view) => (item.disabled ? undefined : onPlace(item.name, view))}>
          <RequisitesFieldView item={item} form={form} />
        </View>
      ))}
    </FormSection>
  );
}
