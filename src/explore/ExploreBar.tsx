/** The bar over the map and the list. */
export function ExploreBar() {
  return null;
}
