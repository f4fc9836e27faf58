import type { Person } from '../account/types';

/** "مریم یزدانی" */
export const nameOf = (person: Pick<Person, 'first_name' | 'surname'> | undefined) =>
  person ? `${person.first_name} ${person.surname}` : '';
