import { useState } from 'react';
import { contactBy, type Way } from '../../../core/contact';
import { useAppDispatch } from '../../../core/store/store';
import { ContactButtons } from '../../../kit/buttons/ContactButtons';
import { InfoModalComponent } from '../../../kit/dialogs/InfoModalComponent';
import { contactNumber, knownOwner, withheldContactText } from '../../details/contact';
import type { SectionProps } from '../sections/sections';
import { ContactModalComponent } from './ContactModalComponent';

/** The ways to the person behind a home, fixed at the foot of its page. */
export function ContactBar({ advertisement }: SectionProps) {
  const dispatch = useAppDispatch();
  const [modalVisible, setModalVisible] = useState(false);
  const [contactModal, setContactModal] = useState(false);
  const number = contactNumber(advertisement);

  const contact = (way: Way) => {
    // The owner's wish not to be called holds for the agent, too; a message may always be left.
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
