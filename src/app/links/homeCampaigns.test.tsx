// @tenant drimzaHome
import { phone } from '@/platform/phone/phone';
import { currentRoute, openApp, settled, waitFor } from '@/testing/app';
import { followLinks } from '@/testing/links';
import { handleCampaignDeepLink } from './handleCampaignDeepLink';

test('in every app for homes, the link to self-help leads to the devices', async () => {
  await openApp({ registered: true });
  await followLinks();
  await handleCampaignDeepLink();
  await settled(() => phone.openLink('qbhomedrimza://features/self-help'));
  // The listener starts handleCampaign without waiting for it, and that one first awaits the
  // consents and the store, so the route is polled rather than read once.
  await waitFor(() => expect(currentRoute().name).toBe('PostRegistrationScreen'));
});
