/*
 * Lists the pets as rows of id, title and Persian label.
 */
import { catalogue } from '../catalogue';

export const petsDataType = catalogue([
  [1, 'bird', 'پرنده'],
  [2, 'dog', 'سگ'],
  [3, 'cat', 'گربه'],
]);
