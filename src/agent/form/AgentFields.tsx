/*
 * Draws the fields of the agent form without keeping any state of its own: values come from
 * `form`, and each change goes to `edit` as an object with just the changed field. The regions are
 * the exception, since `RegionsBox` gets no props and its choice reaches the form through the
 * store. The three multi-selects are generated from one table.
 */
import { StyleSheet } from 'react-native';
import { idsOf } from '../../core/ids';
import { ModalMultiSelectComponent } from '../../kit/fields/choice/ModalMultiSelectComponent';
import { TextInputFieldComponent } from '../../kit/fields/text/TextInputFieldComponent';
import { TitledTextAreaComponent } from '../../kit/fields/text/TitledTextAreaComponent';
import { DocumentBoxes } from '../../kit/pictureChoice/DocumentBoxes';
import { PersianTextMediumComponent } from '../../kit/text/PersianText';
import { colors } from '../../kit/theme/colors';
import { LanguageCatalogue } from '../../reference/agentLanguages';
import { AdvertisementTypeCatalogue } from '../../reference/estates/advertisementTypes';
import { ApplicationCatalogue } from '../../reference/estates/applications';
import type { AgentForm } from './agentForm';
import { AgentFormDictionary as texts } from './dictionary';
import { RegionsBox } from './RegionsBox';

/**
 * Each `field` must be a key of `AgentForm` that holds a list of ids, because it is used both to
 * read the selection and to report it. `as const` keeps these names as literal types, which
 * `form[field]` needs. The 'investment_advice' type is left out of the choices.
 */
const skills = [
  {
    field: 'expertise_advertisement_types',
    title: texts.advertisement_types,
    entries: AdvertisementTypeCatalogue.filter(({ title }) => title !== 'investment_advice'),
  },
  { field: 'expertise_applications', title: texts.estate_types, entries: ApplicationCatalogue },
  { field: 'language_ids', title: texts.languages, entries: LanguageCatalogue },
] as const;

/**
 * The owner has to merge each change into the earlier ones, or the other fields would be lost.
 * Selecting the languages with ids 2 and 5 calls `edit({ language_ids: [2, 5] })`, which replaces
 * the whole former selection. The document names work the same way: 'id_card' is also the form key
 * under which the picture is reported.
 */
export const AgentFields = ({ form, edit }: { form: AgentForm; edit: (changes: Partial<AgentForm>) => void }) => (
  <>
    <TextInputFieldComponent
      titleText={texts.start_date}
      placeholder="1396/06/30"
      isDate
      keyboardType="number-pad"
      value={form.start_work_date}
      onChange={(text) => edit({ start_work_date: String(text) })}
    />
    <RegionsBox />
    <DocumentBoxes
      title={texts.upload_papers}
      documents={[
        { name: 'id_card', caption: texts.upload_id, picture: form.id_card },
        { name: 'agent_id_card', caption: texts.upload_agent_id, picture: form.agent_id_card },
      ]}
      onChoose={(name, picture) => edit({ [name]: picture })}
    />
    <PersianTextMediumComponent role="heading" style={styles.heading}>
      {texts.select_my_expertise}
    </PersianTextMediumComponent>
    {skills.map(({ field, title, entries }) => (
      <ModalMultiSelectComponent<{ id: number }>
        key={field}
        titleText={title}
        entries={entries}
        selectedEntryIds={form[field]}
        multiSelect
        onChange={(rows) => edit({ [field]: idsOf(rows) })}
      />
    ))}
    <TextInputFieldComponent
      titleText={`${texts.phone_number} (اختیاری)`}
      placeholder={texts.enter_phone_number_with_state_code}
      keyboardType="numeric"
      isPhoneNumber
      value={form.phone_number}
      onChange={(text) => edit({ phone_number: String(text) })}
    />
    <TitledTextAreaComponent
      titleText={texts.about_me}
      placeholder={texts.write_about_ur_self}
      value={form.bio}
      onChange={(bio) => edit({ bio })}
    />
  </>
);

const styles = StyleSheet.create({
  heading: {
    marginHorizontal: 20,
    marginTop: 12,
    marginBottom: 4,
    fontSize: 12,
    textAlign: 'right',
    color: colors.dark,
  },
});
