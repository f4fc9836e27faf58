/*
 * Shares a text through the browser's own dialog, or copies it and says so where that is missing
 * or fails.
 */
import { showAlert } from '../notifications/alerts';
import { copyText } from './clipboard';
import type { ShareResult } from './share';

export type { ShareResult };

export async function shareText(title: string, message: string): Promise<ShareResult> {
  if (navigator.share) {
    try {
      await navigator.share({ title, text: message });
      return 'shared';
    } catch (error) {
      // Closing the dialog ends here; other errors fall through to copying.
      if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    }
  }
  if (!(await copyText(message))) return 'failed';
  showAlert('متن کپی شد.', 'متوجه شدم');
  return 'copied';
}
