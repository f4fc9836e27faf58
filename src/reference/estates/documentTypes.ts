/*
 * Lists the kinds of ownership document, with Persian and English names.
 */
import { catalogue } from '../catalogue';

/**
 * Only the English name loses the prefix: 'document_type_hakem_sharei' stays the title and reads
 * "Hakem sharei".
 */
export const DocumentTypeCatalogue = catalogue(
  [
    [1, 'document_type_personal', 'شخصی'],
    [2, 'document_type_taavoni', 'تعاونی'],
    [3, 'document_type_endowments', 'اوقافی'],
    [4, 'document_type_vekalati', 'وکالتی'],
    [5, 'document_type_commercial', 'تجاری'],
    [6, 'document_type_mobayeee_name', 'مبایعه نامه'],
    [7, 'document_type_hakem_sharei', 'حاکم شرعی'],
    [8, 'document_type_common', ' مشاع'],
    [9, 'document_type_organizational', 'سازمانی'],
    [10, 'document_type_residential', 'مسکونی'],
    [11, 'document_type_office', 'اداری'],
    [12, 'document_type_industrial', 'صنعتی'],
  ],
  'document_type_',
);
