/** Being built. */
export default function FiltersPage() {
  return null;
}
