import type { ComponentProps } from 'react';
import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';
import { CodeScreen } from '../code/CodeScreen';

type Props = Omit<ComponentProps<typeof CodeScreen>, 'bar' | 'onChange' | 'opensWithNotice'>;

/** The code screen for a new e-mail address or phone number. It lies above the form where this was typed. */
export function CredentialCodeScreen(props: Props) {
  const dispatch = useAppDispatch();
  const goBack = () => dispatch(createNavigationGoBack());
  return (
    <CodeScreen
      {...props}
      bar={<TitleBarComponent titleText={props.buttonText} onIconClicked={goBack} />}
      onChange={goBack}
      opensWithNotice
    />
  );
}
