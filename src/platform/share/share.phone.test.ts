/*
 * Checks what the phone's share function hands to the system, with the system's own call mocked.
 */
import { Share } from 'react-native';
import { share } from '.';

test('a text is shared without an address, of which an iPhone would make an attachment', async () => {
  const system = jest
    .spyOn(Share, 'share')
    .mockResolvedValue({ action: 'sharedAction', activityType: undefined });
  await share.share({ message: 'Try this app' });
  // toEqual passes over undefined keys, so a url of undefined counts as absent.
  expect(system.mock.lastCall?.[0]).toEqual({ message: 'Try this app' });
});
