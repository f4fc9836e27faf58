import { isFullPhoneNumber } from './rules';

/** The props with which a `CredentialForm` asks for a mobile number. */
export const phoneField = {
  keyboardType: 'numeric',
  autoComplete: 'tel-national',
  isValid: isFullPhoneNumber,
} as const;
