/*
 * Answers the privacy checks on the simulated phone, with a remembered switch for background
 * refresh.
 */
import { remember } from '../phone/remember';
import { fromPermissions } from './fromPermissions';

const backgroundRefresh = remember('background refresh', () => ({ isOn: true }));

/**
 * Reads the switch at each check, so a change shows in the next one.
 */
export const PrivacyPermissions = fromPermissions(() =>
  backgroundRefresh.get().isOn ? 'authorized' : 'denied',
);

export const controls = {
  /** As the user does in the phone's settings. */
  setBackgroundRefresh: (isOn: boolean) => backgroundRefresh.change({ isOn }),
};
