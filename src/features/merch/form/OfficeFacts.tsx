import { View } from 'react-native';

import type { CdekDepartment } from '@/store/merch/types';
import { Text } from '@/ui/texts/Text';
import { colors } from '@/ui/theme/theme';

/** Where an office is, and when it is open. */
export const OfficeFacts = ({ office }: { office: Partial<CdekDepartment> }) => (
  <View>
    {!!office.department_street && <Text>{office.department_street}</Text>}
    {!!office.department_schedule && (
      <Text kind="d2" color={colors.quietText}>
        {office.department_schedule}
      </Text>
    )}
  </View>
);
