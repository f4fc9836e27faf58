/*
 * Lists the languages an agent speaks as labels in their native names, with a flag where one is
 * known.
 */
import type { ImageSourcePropType } from 'react-native';
import { SectionCard } from '../../../kit/layout/SectionCard';
import { flagArabic, flagEnglish, flagFrench, flagPersian } from '../../../kit/pictures/drawings';
import type { AgentProps } from '../../actions';
import { Tags } from './Tags';

/**
 * Looked up by name, not native_name. A language that isn't here gets undefined, and its label
 * simply has no picture.
 */
const flags: Partial<Record<string, ImageSourcePropType>> = {
  Arabic: flagArabic,
  English: flagEnglish,
  French: flagFrench,
  Persian: flagPersian,
};

export function LanguagesComponent({ agent: { languages } }: AgentProps) {
  if (!languages?.length) return null;
  return (
    <SectionCard title="مسلط به زبان های:">
      <Tags tags={languages.map(({ name, native_name }) => ({ text: native_name, picture: flags[name] }))} />
    </SectionCard>
  );
}
