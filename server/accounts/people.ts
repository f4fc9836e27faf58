/*
 * Copies chosen fields of an account, so that others, such as its password hash and balance, stay
 * out.
 */
import type { Contact, Person } from '../../src/account/types';
import type { Account } from '../state';

export const person = ({ id, first_name, surname, display_picture_path }: Account): Person => ({
  id,
  first_name,
  surname,
  display_picture_path,
});

export const contact = (account: Account): Contact => ({ ...person(account), phone_number: account.phone_number });
