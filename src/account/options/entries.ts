/*
 * Decides which plain entries the options menu has for a user, and what each press does. The
 * screen dispatches `press`, which opens a screen, a web page or the store page. Agency entries
 * depend on the agent's record; the others are fixed lists.
 */
import { canCreateAgency } from '../../agency/cooperation';
import { createNavigateToStoreAgencyAction, createViewAgencyAction } from '../../agency/requests';
import { createNavigate } from '../../core/navigation/actions';
import { AppConfig } from '../../core/settings';
import type { Action } from '../../core/store/actions';
import type { Thunk } from '../../core/store/store';
import { colors } from '../../kit/theme/colors';
import { openLink, openStorePage } from '../../platform/sharing/links';
import type { User } from '../types';
import { UserOptionsDictionary as texts } from './dictionary';

export interface MenuEntry {
  label: string;
  color?: string;
  /**
   * A thunk delays its work until the press, so the fixed lists below can be built when the module
   * loads.
   */
  press: Action | Thunk<unknown>;
}

const screen =
  (name: 'NormalUserUpdate' | 'Invoices' | 'Transactions' | 'UpdatePassword'): Thunk<unknown> =>
  (dispatch) =>
    dispatch(createNavigate(name));

/** A page of the marketplace's web site. */
const page =
  (name: string): Thunk<unknown> =>
  () =>
    openLink(`${AppConfig.web_site_url}/landing/app/desktop/pages/${name}.html`);

/** What an agent may do with the agency that he manages first, active or not. */
function agencyEntries({ agent }: User): MenuEntry[] {
  if (!agent) return [];
  const entries: MenuEntry[] = [];
  // Independent of the next check, so an agent may get both entries, one of them or none.
  if (canCreateAgency(agent)) {
    entries.push({ label: 'ثبت آژانس املاک', color: colors.green, press: createNavigateToStoreAgencyAction() });
  }
  // Undefined for a missing list as well as for an empty one, and then there is no entry.
  const agency = agent.manage_agencies?.[0];
  if (agency) {
    const label = `مدیریت صفحه ${agency.name.trim()}`;
    entries.push({ label, color: colors.green, press: createViewAgencyAction(agency.id) });
  }
  return entries;
}

const accountEntries: MenuEntry[] = [
  { label: 'ویرایش پروفایل', press: screen('NormalUserUpdate') },
  { label: 'سابقه خرید', press: screen('Invoices') },
  { label: 'تراکنش ها', press: screen('Transactions') },
  { label: texts.change_password, press: screen('UpdatePassword') },
];

/**
 * Without a user `entriesOf` hands out this very array, not a copy, so callers must not change it.
 */
const publicEntries: MenuEntry[] = [
  { label: texts.terms_of_use, press: page('term-conditions') },
  { label: texts.faq, press: page('faq') },
  { label: texts.rate_us, press: () => openStorePage(AppConfig.market_type) },
  { label: texts.poshtibani_va_tablighat, press: page('about-us') },
  { label: texts.about_us, press: page('about-us') },
  { label: texts.privacy_policy, press: page('privacy-policy') },
];

/** The menu's plain entries, above and below the switch that agents have. */
export const entriesOf = (user: User | null) => ({
  agency: user ? agencyEntries(user) : [],
  rest: user ? [...accountEntries, ...publicEntries] : publicEntries,
});
