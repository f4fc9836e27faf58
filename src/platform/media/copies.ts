import { Directory, File, Paths } from 'expo-file-system';

// The picker copies each chosen picture into the app's cache, and the manipulator writes its results there. Neither
// deletes these files, and some are pictures of identity cards.

const folders = ['ImagePicker', 'ImageManipulator'];

function remove(entry: File | Directory) {
  try {
    if (entry.exists) entry.delete();
  } catch (error) {
    console.warn('Deleting copies of pictures failed', String(error));
  }
}

/** Deletes a copy that is no longer needed. A file outside the cache is kept, since it may be the original. */
export function deleteCopy(path: string): void {
  if (path.startsWith(Paths.cache.uri)) remove(new File(path));
}

/** Deletes the copies that earlier runs of the app have left. */
export function deleteOldCopies(): void {
  for (const folder of folders) remove(new Directory(Paths.cache, folder));
}
