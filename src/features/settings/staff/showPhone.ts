import { formatPhone } from '@/ui/fields/Input/PhoneInput';

/** As one writes it abroad, and on one line. */
export const showPhone = (phone: string) =>
  `+${formatPhone(phone.replace(/\D/g, ''))}`.replaceAll(' ', '\u00a0');
