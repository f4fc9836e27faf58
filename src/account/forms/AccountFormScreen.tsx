import { useAppSelector } from '../../core/store/store';
import { FormScreen, type FormScreenProps } from '../../kit/forms/FormScreen';

type AccountFormScreenProps = Omit<FormScreenProps, 'isFetching'>;

/** A form that is disabled while a call of the account is running. */
export function AccountFormScreen(props: AccountFormScreenProps) {
  return <FormScreen {...props} isFetching={useAppSelector(({ auth }) => auth.isFetching)} />;
}
