import { createContext, useContext } from 'react';

import type { Touched } from '@/store/unfinished/reducer';
import type { Id, ProductFieldGroup, ProductFields, ProductForm } from '@/store/products/types';

/** What the form is about, for blocks that differ by it. It stays the same while the form is open. */
export interface FormSubject {
  /** The id of the product, or of the draft, that is being changed. */
  productID?: Id;
  /** An existing product or a draft is being changed. */
  editMode: boolean;
  /** A draft is. */
  isTemporary: boolean;
  /** The product is only offered beside others. */
  isAddOn: boolean;
  /** Under which name the changes wait until they are saved. */
  work: string;
  /** What the marketplace holds of the product, in the form's own shape; nothing of a new one. */
  held: Record<string, unknown>;
  /** What was changed earlier and not saved. */
  typed?: Touched;
  /** What the form opened with. */
  initialFormData: ProductForm;
  /** What the server says of the form: its blocks in their order, and its fields. */
  groups: ProductFieldGroup[];
  fields: ProductFields;
}

export const FormSubjectContext = createContext<FormSubject | undefined>(undefined);

export function useFormSubject(): FormSubject {
  const subject = useContext(FormSubjectContext);
  if (!subject) throw new Error('Only a product form has a subject');
  return subject;
}
