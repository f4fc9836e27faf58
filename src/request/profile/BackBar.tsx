import { createNavigationGoBack } from '../../core/navigation/actions';
import { useAppDispatch } from '../../core/store/store';
import { TitleBarComponent } from '../../kit/layout/TitleBarComponent';

/** The white top bar of a request's pages, with the way back at the left. */
export function BackBar({ title }: { title?: string }) {
  const dispatch = useAppDispatch();
  return (
    <TitleBarComponent
      titleText={title}
      iconName="arrow-left"
      iconPlace="left"
      onIconClicked={() => dispatch(createNavigationGoBack())}
    />
  );
}
