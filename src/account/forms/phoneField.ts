import { isFullPhoneNumber } from './rules';

/** What makes a `CredentialForm` ask for a mobile number. */
export const phoneField = { keyboardType: 'numeric', autoComplete: 'tel', isValid: isFullPhoneNumber } as const;
