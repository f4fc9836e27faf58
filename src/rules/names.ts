type Named = { first_name?: string | null; surname?: string | null };

/** First name and surname, as far as they are known. */
export const fullName = (person: Named | null | undefined) =>
  [person?.first_name, person?.surname].filter(Boolean).join(' ');
