import { contactBy } from '../../core/contact';
import { useAppDispatch } from '../../core/store/store';
import { phoneDigits } from '../../platform/sharing/addresses';
import { ContactButtons } from './ContactButtons';

interface CallBarProps {
  number: string | null | undefined;
  /** False for a landline. */
  takesMessages?: boolean;
}

/** Calls or writes to a number from the foot of a page. Without a number there is no bar. */
export function CallBar({ number, takesMessages = true }: CallBarProps) {
  const dispatch = useAppDispatch();
  if (!phoneDigits(number)) return null;
  return (
    <ContactButtons
      onCall={() => dispatch(contactBy('normal', number))}
      onMessage={takesMessages ? () => dispatch(contactBy('message', number)) : undefined}
    />
  );
}
