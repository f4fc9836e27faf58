/*
 * Renders one card with its optional texts and checks the order in which they are read.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { images } from '../pictures/images';
import { AgentAgencyCard } from './AgentAgencyCard';

test('the rate stands after the name, the reviews after the titles, and the suggestions after the homes', () => {
  render(
    <AgentAgencyCard
      kind="مشاور"
      picturePath={null}
      placeholder={images.agent.agent_profile}
      name="سارا محمدی"
      rate={4.2}
      rateNote="(12 نظر)"
      tier="Gold"
      membership="عضو اتحادیه"
      footnote="5 آگهی"
      suggestions={18}
      isSuggested
      onPress={() => {}}
    />,
  );
  // `textContent` follows the order of rendering, not the places on the screen, which
  // `row-reverse` mirrors. The `.{5}` takes the five characters that the rating puts after its
  // number.
  expect(screen.getByRole('button').textContent).toMatch(
    /^سارا محمدی4\.2.{5}مشاور طلاییعضو اتحادیه\(12 نظر\)5 آگهی18$/u,
  );
});
