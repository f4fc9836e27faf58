import { StatusBarLook } from '../../platform/shell/statusBar';
import { InterfaceDictionary } from '../../reference/dictionary';
import { NoticePage } from '../layout/NoticePage';
import { ListLoader, ListNotice } from '../lists/ListNotice';

/** Stands in the place of a profile whose record has not come: a loader, or after a failure a way to try again. */
export function MissingProfile({ onRetry }: { onRetry?: () => void }) {
  return (
    <NoticePage>
      <StatusBarLook content="dark" />
      {onRetry ? <ListNotice text={InterfaceDictionary.connection_error.fa} onRetry={onRetry} /> : <ListLoader />}
    </NoticePage>
  );
}
