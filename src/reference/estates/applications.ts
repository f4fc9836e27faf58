/*
 * Lists what an estate can be used for, with Persian and English names.
 */
import { catalogue } from '../catalogue';

/**
 * The order matters too: agentFields.ts numbers its fields by position, after four others, so the
 * first row becomes field 5.
 */
export const ApplicationCatalogue = catalogue(
  [
    [1, 'application_residential', 'مسکونی'],
    [2, 'application_administrative', 'اداری'],
    [3, 'application_administrative_locality', 'موقعیت اداری'],
    [4, 'application_commercial', 'تجاری'],
    [5, 'application_recreational', 'اقامتی، تفریحی'],
    [6, 'application_industrial', 'صنعتی، تولیدی'],
    [7, 'application_agriculture', 'کشاورزی'],
    [8, 'application_warehouse', 'انبار کالا'],
    [9, 'application_athletic', 'ورزشی'],
    [10, 'application_livestock', 'دامپروری'],
    [11, 'application_clinic', 'مطب'],
    [12, 'application_school', 'آموزشی'],
  ],
  'application_',
);
