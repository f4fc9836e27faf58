/** The prepared pictures of this page, by their addresses. */
export const copies = new Map<string, Blob>();

export function deleteCopy(path: string): void {
  if (copies.delete(path)) URL.revokeObjectURL(path);
}

/** Does nothing: the browser deletes them when the page is closed. */
export function deleteOldCopies(): void {}
