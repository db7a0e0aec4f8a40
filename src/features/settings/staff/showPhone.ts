import { formatPhone } from '@/ui/fields/Input/PhoneInput';

/** As one writes it abroad. */
export const showPhone = (phone: string) => `+${formatPhone(phone.replace(/\D/g, ''))}`;
