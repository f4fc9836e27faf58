import { Directory, File, Paths } from 'expo-file-system';

// The picker copies each picture that the user chooses, and the manipulator writes each result, into the app's cache.
// Neither ever deletes one, and some are of identity cards.

const folders = ['ImagePicker', 'ImageManipulator'];

function remove(entry: File | Directory) {
  try {
    if (entry.exists) entry.delete();
  } catch (error) {
    console.warn('Deleting copies of pictures failed', String(error));
  }
}

/** Deletes a copy that is no longer needed. An address that is not in the cache is left alone: it may be the original. */
export function deleteCopy(path: string): void {
  if (path.startsWith(Paths.cache.uri)) remove(new File(path));
}

/** Deletes what earlier runs of the app have left. */
export function deleteOldCopies(): void {
  for (const folder of folders) remove(new Directory(Paths.cache, folder));
}
