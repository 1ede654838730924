import { Share } from 'react-native';

export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

export interface ShareResult {
  action: 'sharedAction' | 'dismissedAction';
}

async function shareOnPhone({ title, message = '', url }: ShareContent): Promise<ShareResult> {
  // An iPhone takes an empty address for a path, and would attach the app's own folder.
  const { action } = await Share.share({ title, message, url: url || undefined });
  return { action: action === Share.dismissedAction ? 'dismissedAction' : 'sharedAction' };
}

export const share = { share: shareOnPhone };
