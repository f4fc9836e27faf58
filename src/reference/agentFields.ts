import { ApplicationCatalogue } from './estates/applications';

interface AgentField {
  id: number;
  type: 'advertisement_type' | 'application';
  /** Its id on the server: that of an advertisement type or an application. */
  data: number;
  fa: string;
}

const fields: Omit<AgentField, 'id'>[] = [
  { type: 'advertisement_type', data: 1, fa: 'فروش' },
  { type: 'advertisement_type', data: 2, fa: 'اجاره' },
  { type: 'advertisement_type', data: 4, fa: 'مشارکت' },
  { type: 'advertisement_type', data: 3, fa: 'پیش فروش' },
  ...ApplicationCatalogue.map(({ id, title, dictionary }) => ({
    type: 'application' as const,
    data: id,
    fa: title === 'application_school' ? 'آموزشگاه' : dictionary.fa,
  })),
];

/** The fields in which agents can be experts. */
export const AgentFieldTable: AgentField[] = fields.map((field, index) => ({ id: index + 1, ...field }));

/** The server ids of the chosen fields that have this type. */
export const dataOfFields = (type: AgentField['type'], chosenIds: readonly unknown[]) =>
  AgentFieldTable.filter((field) => field.type === type && chosenIds.includes(field.id)).map(({ data }) => data);
