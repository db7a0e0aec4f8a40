import { StyleSheet, View } from 'react-native';

import { DotsLoader } from '@/ui/states/DotsLoader';

export interface RequisitesFormProps {
  /** Set in the settings, whose header sends the form; without it the form is a step of the registration. */
  mode?: 'edit';
  /** Called once the server has taken the requisites: leads on from the screen. */
  onSuccess: () => void;
}

/**
 * The requisites of the bank account that a shop is paid to, as its country asks for them. The route's `business_form`
 * chooses the fields.
 */
export const RequisitesFormHost = (_props: RequisitesFormProps) => (
  <View style={styles.page}>
    <DotsLoader />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
