/*
 * Collects the business details of a user and either creates an agent or updates the existing one.
 * Typed changes are kept apart from the stored record and laid over it on each render, while the
 * regions come from the store. Submitting first looks for mistakes, then for missing papers, and
 * only then saves.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { User } from '../../account/types';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';
import { FormScreen } from '../../kit/forms/FormScreen';
import { ScreenMessage } from '../../kit/forms/ScreenMessage';
import { AgentFields } from './AgentFields';
import { type AgentForm, complaintAbout, formOf } from './agentForm';
import { AgentFormDictionary as texts } from './dictionary';
import { createAgent, updateAgent } from './requests';

/** Here a user becomes an agent, and an agent edits the profile. */
export default function CreateAgentForm() {
  const user = useAppSelector((state) => state.auth.user);
  // The form is mounted only with a user, so it can read `user.agent` freely. Signing out unmounts
  // it and discards what was typed.
  return user && <Form user={user} />;
}

function Form({ user }: { user: User }) {
  const dispatch = useAppDispatch();
  const { selectedRegionsMaster: regions, isFetching } = useAppSelector((state) => state.agent.create);
  const storedAgentId = useAppSelector((state) => state.agent.storedAgentId);
  const isFetchingUser = useAppSelector((state) => state.auth.isFetching);
  // The state has no setter, so it stays the array of the first render, to be compared by identity
  // in `save`.
  const [formerRegions] = useState(regions);
  const [edits, setEdits] = useState<Partial<AgentForm>>({});
  const [complaint, setComplaint] = useState<string | null>(null);
  const [lacksPapers, setLacksPapers] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);

  // Later spreads win: the stored agent, then the edits, then the regions. A bio that was cleared
  // to an empty text therefore stays cleared.
  const form = { ...formOf(user.agent), ...edits, regions };

  const save = () => {
    // An id in the store also counts, so a user record without an agent can still lead to an
    // update.
    const agentId = user.agent?.id ?? storedAgentId;
    // Confirming a choice of regions always stores a new array.
    const hasChosenRegions = regions !== formerRegions;
    // Creation waits for a confirmation and then sends the whole form. An update sends just the
    // edited fields, with the regions only if they were chosen again.
    if (agentId === null) setIsConfirming(true);
    else dispatch(updateAgent(hasChosenRegions ? { ...edits, regions } : edits, agentId));
  };

  const submit = () => {
    Keyboard.dismiss();
    // A complaint stops the submission. Missing papers do not: if either picture is absent a
    // notice appears, and dismissing it calls `save`.
    const wrong = complaintAbout(form, user.agent);
    if (wrong) setComplaint(wrong);
    else if (form.id_card && form.agent_id_card) save();
    else setLacksPapers(true);
  };

  return (
    <FormScreen
      title={texts.enter_business_details}
      iconName="cancel"
      buttonText={texts.submit}
      isFetching={isFetching || isFetchingUser}
      onSubmit={submit}
    >
      <AgentFields form={form} edit={(typed) => setEdits((earlier) => ({ ...earlier, ...typed }))} />
      <ScreenMessage text={complaint} onHide={() => setComplaint(null)} />
      <InfoModalComponent
        visibility={lacksPapers}
        text={texts.no_papers}
        onDismiss={save}
        onHide={() => setLacksPapers(false)}
      />
      <ConfirmModalComponent
        isVisible={isConfirming}
        titleText={texts.upgrade_question}
        text={texts.upgrade_consequences}
        onPressYes={() => dispatch(createAgent(form))}
        onHide={() => setIsConfirming(false)}
      />
    </FormScreen>
  );
}
