/** Being built. */
export default function AdvertisementListComponent() {
  return null;
}
