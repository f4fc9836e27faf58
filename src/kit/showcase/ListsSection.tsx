export function ListsSection() {
  return null;
}
