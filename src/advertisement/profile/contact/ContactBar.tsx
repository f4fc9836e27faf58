import { useState } from 'react';
import { contactBy, type Way } from '../../../core/contact';
import { useAppDispatch } from '../../../core/store/store';
import { ContactButtons } from '../../../kit/buttons/ContactButtons';
import { InfoModalComponent } from '../../../kit/dialogs/InfoModalComponent';
import { contactNumber, knownOwner, withheldContactText } from '../../details/contact';
import type { SectionProps } from '../sections/sections';
import { ContactModalComponent } from './ContactModalComponent';

/** The buttons to call or text the agent or the owner, fixed at the foot of a home's page. */
export function ContactBar({ advertisement }: SectionProps) {
  const dispatch = useAppDispatch();
  const [modalVisible, setModalVisible] = useState(false);
  const [contactModal, setContactModal] = useState(false);
  const number = contactNumber(advertisement);

  const contact = (way: Way) => {
    // If the owner is withheld, the agent can't be called either. A text message is always possible.
    const isWithheld = way !== 'message' && !knownOwner(advertisement);
    if (number && !isWithheld) dispatch(contactBy(way, number));
    else setModalVisible(true);
  };
  return (
    <>
      <ContactButtons onCall={() => setContactModal(true)} onMessage={() => contact('message')} />
      <ContactModalComponent visibility={contactModal} callMethod={contact} onHide={() => setContactModal(false)} />
      <InfoModalComponent
        visibility={modalVisible}
        text={withheldContactText()}
        onHide={() => setModalVisible(false)}
      />
    </>
  );
}
