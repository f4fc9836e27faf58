/** Being built. */
export default function SearchCityAndRegionComponent() {
  return null;
}
