import { StatusBarLook } from '../../platform/shell/statusBar';
import { InterfaceDictionary } from '../../reference/dictionary';
import { NoticePage } from '../layout/NoticePage';
import { ListLoader, ListNotice } from '../lists/ListNotice';

/** Shown instead of a profile whose record isn't there: a loader, or after a failure a button to try again. */
export function MissingProfile({ onRetry }: { onRetry?: () => void }) {
  return (
    <NoticePage>
      <StatusBarLook content="dark" />
      {onRetry ? <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={onRetry} /> : <ListLoader />}
    </NoticePage>
  );
}
