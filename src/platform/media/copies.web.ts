/** The pictures that the page has drawn, by their addresses. */
export const copies = new Map<string, Blob>();

export function deleteCopy(path: string): void {
  if (copies.delete(path)) URL.revokeObjectURL(path);
}

/** The browser forgets them with the page. */
export function deleteOldCopies(): void {}
