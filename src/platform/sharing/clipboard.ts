import * as Clipboard from 'expo-clipboard';

/** Returns whether the text is in the clipboard now. */
export async function copyText(text: string): Promise<boolean> {
  try {
    return await Clipboard.setStringAsync(text);
  } catch {
    return false;
  }
}
