import { BaseInput } from './BaseInput';
import { PhoneInput } from './PhoneInput';
import { SearchInput } from './SearchInput';

/** The text field, and its variants for phone numbers and for searching. */
export const Input = Object.assign(BaseInput, { Phone: PhoneInput, Search: SearchInput });
