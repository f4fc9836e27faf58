import { useAppSelector } from '../../core/store/store';
import { FormScreen, type FormScreenProps } from '../../kit/forms/FormScreen';

type AccountFormScreenProps = Omit<FormScreenProps, 'isFetching'>;

/** A form that waits while a call of the account runs. */
export function AccountFormScreen(props: AccountFormScreenProps) {
  return <FormScreen {...props} isFetching={useAppSelector(({ auth }) => auth.isFetching)} />;
}
