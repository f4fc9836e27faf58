import { ProfilePage } from './ProfilePage';
import { ShownAdvertisement } from './ShownAdvertisement';

/** A home as visitors see it. */
export default function ProfileComponent() {
  return <ShownAdvertisement Page={ProfilePage} />;
}
