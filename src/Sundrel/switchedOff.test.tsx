/*
 * Opens the app for such a customer and expects the tabs, no mention of the programme and no
 * request for coverages.
 */
import { openApp, screen, servers, state } from '@/testing/app';

test('while the switch is off, even a customer of the programme meets nothing of it', async () => {
  await openApp({ carrier: 'sundrel', account: 'hana@example.com' });
  expect(state().navigation.navigator).toBe('Tabs');
  expect(screen.queryByText('Sundrel')).toBeNull();
  expect(servers.sent('getSundrelCoverages')).toEqual([]);
});
