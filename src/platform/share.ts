/*
 * Offers one share call, which opens the system's share sheet on a phone and records the content
 * on a simulated one. The choice between them is made once, when the module loads.
 */
import { Share } from 'react-native';
import { isDrawn } from './phone/draw';
import { isSimulated } from './phone/isSimulated';
import { received } from './phone/received';
import { show } from './phone/screen';

export interface ShareContent {
  title?: string;
  message?: string;
  url?: string;
}

export interface ShareResult {
  action: 'sharedAction' | 'dismissedAction';
}

async function shareOnPhone({ title, message = '', url = '' }: ShareContent): Promise<ShareResult> {
  const { action } = await Share.share({ title, message, url });
  // Any action but a dismissal counts as shared.
  return { action: action === Share.dismissedAction ? 'dismissedAction' : 'sharedAction' };
}

async function shareSimulated(content: ShareContent): Promise<ShareResult> {
  // With no drawn screen there is no sheet to dismiss, so the content counts as shared.
  if (isDrawn && (await show('shareSheet', content)) === 'dismissed') return { action: 'dismissedAction' };
  received.shared.push(content);
  return { action: 'sharedAction' };
}

export const share = { share: isSimulated ? shareSimulated : shareOnPhone };
