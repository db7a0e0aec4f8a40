import { formatPhone, readPhone } from '@/core/texts/readPhone';

import { BaseInput, type InputProps } from './BaseInput';

interface PhoneInputProps extends InputProps {
  /** No fixed "+" in front of the number. */
  skipPrefix?: boolean;
}

export function PhoneInput({ value = '', skipPrefix, onChange, ...rest }: PhoneInputProps) {
  const read = (text: string) => {
    const phone = readPhone(value, text);
    // Where the field has a fixed country, a number of another one stays as it was typed, for the user to see.
    return phone.startsWith(rest.minValue ?? '') ? phone : text;
  };
  return (
    <BaseInput
      placeholder="7 123 456 78 90"
      autoComplete="tel"
      textContentType="telephoneNumber"
      {...rest}
      value={formatPhone(value)}
      // A computer's keyboard offers letters, and a number is sent as it is held.
      onChange={(text, name) => onChange?.(read(text), name)}
      prefix={skipPrefix ? '' : '+'}
      keyboardType="phone-pad"
    />
  );
}
