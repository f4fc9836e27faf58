import { ApplicationCatalogue } from './estates/applications';

interface AgentField {
  id: number;
  type: 'advertisement_type' | 'application';
  /** What the server calls it: the id of an advertisement type or an application. */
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

/** What agents are experts in. */
export const AgentFieldTable: AgentField[] = fields.map((field, index) => ({ id: index + 1, ...field }));

/** What the server calls the fields of one type among the chosen ones. */
export const dataOfFields = (type: AgentField['type'], chosenIds: readonly unknown[]) =>
  AgentFieldTable.filter((field) => field.type === type && chosenIds.includes(field.id)).map(({ data }) => data);
