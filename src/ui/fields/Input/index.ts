import { BaseInput } from './BaseInput';
import { SearchInput } from './SearchInput';

/** The text field, and its variant for searching. The one for phone numbers brings much and stands alone. */
export const Input = Object.assign(BaseInput, { Search: SearchInput });
