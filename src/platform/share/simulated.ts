/*
 * Plays the share sheet on the simulated phone and records what was shared, for the controls to
 * read.
 */
import { isDrawn } from '../phone/draw';
import { received } from '../phone/received';
import { show } from '../phone/screen';
import type { ShareContent, ShareResult } from '.';

async function shareSimulated(content: ShareContent): Promise<ShareResult> {
  // Returns before the recording, so dismissed content never reaches the list. Undrawn, no sheet
  // is asked for.
  if (isDrawn && (await show('shareSheet', content)) === 'dismissed') return { action: 'dismissedAction' };
  received.shared.push(content);
  return { action: 'sharedAction' };
}

export const share = { share: shareSimulated };

export const controls = {
  shared: () => received.shared,
};
