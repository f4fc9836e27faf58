/** Being built. */
export default function MapPage() {
  return null;
}
