/*
 * Builds the table of the sixteen estate types from rows of id, title and Persian label;
 * typeRelations.ts selects by these titles, requestFields.ts by the ids.
 */
import { catalogue } from '../catalogue';

export const EstateTypeCatalogue = catalogue([
  [1, 'apartment', 'آپارتمان'],
  [2, 'vila', 'ویلا'],
  [3, 'garden_vila', 'باغ ویلا'],
  [4, 'store', 'مغازه'],
  [5, 'penthouse', 'پنت هاوس'],
  [6, 'land', 'زمین'],
  [7, 'old', 'کلنگی'],
  [8, 'garden', 'باغ - باغچه'],
  [9, 'whole_sale', 'مستغلات'],
  [10, 'factory', 'کارخانه'],
  [11, 'suite', 'سوئیت'],
  [12, 'livestock', 'دامداری'],
  [13, 'warehouse', 'انبار'],
  [14, 'industrial_shed', 'سوله'],
  [15, 'studio', 'استودیو'],
  [16, 'hall', 'سالن - تالار'],
]);
