import { Share } from 'react-native';

/**
 * The result of sharing a text: shared, copied because sharing isn't available here, cancelled by the user, or failed.
 */
export type ShareResult = 'shared' | 'copied' | 'dismissed' | 'failed';

export async function shareText(title: string, message: string): Promise<ShareResult> {
  try {
    const { action } = await Share.share({ title, message }, { dialogTitle: title });
    return action === Share.dismissedAction ? 'dismissed' : 'shared';
  } catch (error) {
    console.warn('Sharing failed', String(error));
    return 'failed';
  }
}
