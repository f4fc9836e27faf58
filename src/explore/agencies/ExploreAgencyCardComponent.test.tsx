/*
 * Checks which tier or membership the agency card names for a given package and manager.
 */
import { screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import type { AgencyItem } from '../../agency/types';
import { createStore } from '../../app/store';
import { renderWithStore } from '../../testing/screens';
import { ExploreAgencyCardComponent } from './ExploreAgencyCardComponent';

const member = { is_union_member: true };

// The managers of the first two rows are union members, yet only the tier is expected, since it
// takes the membership's place.
it.each([
  ['Gold', member, ['آژانس طلایی']],
  ['Pro', member, ['آژانس ویژه']],
  ['Basic', member, ['عضو اتحادیه']],
  ['Basic', { is_union_member: false }, []],
  [null, null, []],
])('an agency with the package %s and the manager %o is called %s', (package_title, manager, names) => {
  const agency = { id: 4, name: 'البرز', package_title, manager, number_of_agents: 27 } as unknown as AgencyItem;
  renderWithStore(createStore(), <ExploreAgencyCardComponent data={agency} />);
  // Shows that the card has rendered, so that an empty list of names below means something.
  screen.getByText('میانگین امتیاز 27 مشاور');
  // The pattern needs a space after the first word, so the word for an agency standing alone does
  // not count as a name.
  expect(screen.queryAllByText(/^(آژانس|عضو) /).map((text) => text.textContent)).toEqual(names);
});
