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

/** In Russia and Kazakhstan an 8 stands in front of a number, in place of the country's code or, by habit, behind it. */
const TRUNK = /^(7?)8(\d{10})$/;

/**
 * The number that a change of the field means. A number that is pasted behind the prefilled calling code may bring its
 * own, with a "+" or without.
 */
export function readPhone(before: string, text: string): string {
  const typed = text.replace(/.*\+|[^\d ]/g, '');
  const held = before.replace(/\D/g, '');
  const digits = typed.replace(/\D/g, '');
  const [, code, national] = TRUNK.exec(digits) ?? [];
  // Elsewhere an 8 may begin the country's own code.
  if (national && (code || !isPossiblePhone(digits))) return `7${national}`;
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
