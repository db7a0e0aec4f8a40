import { AsYouType } from 'libphonenumber-js/min';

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

export function PhoneInput({ value = '', skipPrefix, onChange, ...rest }: PhoneInputProps) {
  return (
    <BaseInput
      placeholder="7 123 456 78 90"
      autoComplete="tel"
      textContentType="telephoneNumber"
      {...rest}
      value={formatPhone(value)}
      // A computer's keyboard offers letters, and a number is sent as it is held. A pasted one brings its own country.
      onChange={(text, name) => onChange?.(text.replace(/.*\+|[^\d ]/g, ''), name)}
      prefix={skipPrefix ? '' : '+'}
      keyboardType="phone-pad"
    />
  );
}
