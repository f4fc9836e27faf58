import type { Refusal } from '../../kit/forms/refusal';
import { type Complaint, useForm } from '../../kit/forms/useForm';

/** A form whose calls are those of the account. */
export const useAccountForm = (send: () => Complaint, explain?: (refusal: Refusal) => Complaint) =>
  useForm(({ auth }) => auth, send, explain);
