import { Share } from 'react-native';

/**
 * What became of a text to share: handed on, copied because there is no way to share here, called off by the
 * user, or failed.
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
