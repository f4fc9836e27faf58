import { ArButton } from '../../ar/ArButton';
import { routes } from '../../reference/explorePaths';
import { useTabHistory } from '../history';

const { ar, native_ar } = routes.main_tabs.explore;

/** Opens the view of the homes around through the camera. */
export function AR() {
  const { push } = useTabHistory();
  return <ArButton onOpen={(view) => push(view === 'scene' ? ar._ : native_ar._)} />;
}
