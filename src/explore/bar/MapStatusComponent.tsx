import { useOnTopAgain } from '../../core/navigation/screen';
import { useAppDispatch, useAppSelector } from '../../core/store/store';
import { MapStatusPill } from '../../kit/map/MapStatusPill';
import { useHasBeen } from '../../kit/useHasBeen';
import { routes } from '../../reference/explorePaths';
import { useTabHistory } from '../history';
import { searchAgain } from '../map/requests';
import { comeNearer, connectionError, mapStatus } from './mapStatus';

/** The state of the map's search, in a text under the bar. */
export function MapStatusComponent() {
  const { pathname } = useTabHistory();
  return pathname === routes.main_tabs.explore.map._ ? <MapStatus /> : null;
}

function MapStatus() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(mapStatus);
  // Until this map has searched, the results are those of the list, of other filters or of an earlier run.
  const hasSearched = useHasBeen(useAppSelector(({ r }) => r.advertisement.api.filter.is_fetching));
  const text = hasSearched || status === comeNearer ? status : null;
  const hasFailed = text === connectionError;
  const retry = () => {
    dispatch(searchAgain());
  };
  // Retries when a screen above is closed, since that may have been the no-connection screen.
  useOnTopAgain(() => hasFailed && retry());

  return <MapStatusPill text={text} top={55} onRetry={hasFailed ? retry : undefined} />;
}
