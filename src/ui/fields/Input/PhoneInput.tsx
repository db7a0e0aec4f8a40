import { AsYouType } from 'libphonenumber-js/min';

import { isPossiblePhone } from '../isPossiblePhone';
import { BaseInput, type InputProps } from './BaseInput';

interface PhoneInputProps extends InputProps {
  /** No fixed "+" in front of the number. */
  skipPrefix?: boolean;
}

/** Groups a number as its country does, without the leading "+". */
export function formatPhone(value: string): string {
  const number = value.includes('+') ? value : `+${value}`;
  return new AsYouType().input(number).slice(1);
}

/** More letters than a finger types at once. */
const PASTED = 6;

/**
 * The number that a change of the field means. A number that is pasted behind the prefilled calling code may bring its
 * own, with a "+" or without.
 */
export function readPhone(before: string, text: string): string {
  const typed = text.replace(/.*\+|[^\d ]/g, '');
  const held = before.replace(/\D/g, '');
  const digits = typed.replace(/\D/g, '');
  const pasted = digits.slice(held.length);
  const hasTwoCodes =
    pasted.length >= PASTED && digits.startsWith(held) && !isPossiblePhone(digits) && isPossiblePhone(pasted);
  return hasTwoCodes ? pasted : typed;
}

export function PhoneInput({ value = '', skipPrefix, onChange, ...rest }: PhoneInputProps) {
  return (
    <BaseInput
      placeholder="7 123 456 78 90"
      autoComplete="tel"
      textContentType="telephoneNumber"
      {...rest}
      value={formatPhone(value)}
      // A computer's keyboard offers letters, and a number is sent as it is held.
      onChange={(text, name) => onChange?.(readPhone(value, text), name)}
      prefix={skipPrefix ? '' : '+'}
      keyboardType="phone-pad"
    />
  );
}
