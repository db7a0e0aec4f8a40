import type { RequisitesForm } from '../useRequisitesForm';
import type { RequisitesField } from '../tables/RequisitesTable';

/** What the form hands to each of its fields. */
export interface FieldProps {
  item: RequisitesField;
  form: RequisitesForm;
  isLocked: boolean;
}
