import { useState } from 'react';
import { Keyboard } from 'react-native';
import type { User } from '../../account/types';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { ConfirmModalComponent } from '../../kit/dialogs/ConfirmModalComponent';
import { InfoModalComponent } from '../../kit/dialogs/InfoModalComponent';
import { FormScreen } from '../../kit/forms/FormScreen';
import { ScreenMessage } from '../../kit/forms/ScreenMessage';
import { AgentFields } from './AgentFields';
import { type AgentPayload, formOf, readForm } from './agentForm';
import { AgentFormDictionary as texts } from './dictionary';
import { createAgent, updateAgent } from './requests';

/** Here a user becomes an agent, and an agent edits the profile. */
export default function CreateAgentForm() {
  const user = useAppSelector((state) => state.auth.user);
  return user && <Form user={user} />;
}

function Form({ user }: { user: User }) {
  const dispatch = useAppDispatch();
  const { selectedRegionsMaster, isFetching } = useAppSelector((state) => state.agent.create);
  const storedAgentId = useAppSelector((state) => state.agent.storedAgentId);
  const isFetchingUser = useAppSelector((state) => state.auth.isFetching);
  const [form, setForm] = useState(() => formOf(user.agent));
  const [complaint, setComplaint] = useState<string | null>(null);
  // Each holds what was submitted, while its dialog is open.
  const [withoutPapers, setWithoutPapers] = useState<AgentPayload | null>(null);
  const [unconfirmed, setUnconfirmed] = useState<AgentPayload | null>(null);

  const save = (payload: AgentPayload) => {
    const agentId = user.agent?.id ?? storedAgentId;
    if (agentId === null) setUnconfirmed(payload);
    else dispatch(updateAgent(payload, agentId));
  };

  const submit = () => {
    Keyboard.dismiss();
    const result = readForm(form, selectedRegionsMaster, user.agent);
    if ('complaint' in result) setComplaint(result.complaint);
    else if (form.id_card && form.agent_id_card) save(result.payload);
    else setWithoutPapers(result.payload);
  };

  return (
    <FormScreen
      title={texts.enter_business_details}
      iconName="cancel"
      buttonText={texts.submit}
      isFetching={isFetching || isFetchingUser}
      onSubmit={submit}
    >
      <AgentFields form={form} edit={(changes) => setForm((earlier) => ({ ...earlier, ...changes }))} />
      <ScreenMessage text={complaint} onHide={() => setComplaint(null)} />
      <InfoModalComponent
        visibility={withoutPapers !== null}
        text={texts.no_papers}
        onDismiss={() => withoutPapers && save(withoutPapers)}
        onHide={() => setWithoutPapers(null)}
      />
      <ConfirmModalComponent
        isVisible={unconfirmed !== null}
        titleText={texts.upgrade_question}
        text={texts.upgrade_consequences}
        onPressYes={() => unconfirmed && dispatch(createAgent(unconfirmed))}
        onHide={() => setUnconfirmed(null)}
      />
    </FormScreen>
  );
}
