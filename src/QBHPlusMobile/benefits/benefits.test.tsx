// @tenant home
import type { Features } from '@/config/features/featureTypes';
import { currentRoute, openApp, press, screen } from '@/testing/app';

function openBenefits(...urls: string[]) {
  const cards = urls.map((url) => ({ type: 'SERVICES', url, disabled: true }));
  const planCardsFeature = { sectionHeader: null, cards } as Features['planCardsFeature'];
  return openApp({ registered: true, features: { planCardsFeature }, route: 'MyBenefitsScreen' });
}

test('the last services card gives the portal’s address', async () => {
  await openBenefits('https://first.example/', 'https://last.example/?isNative=no&a=1');
  await press('Tech Services');
  expect(currentRoute()).toMatchObject({
    name: 'QBHPortal',
    params: { uri: 'https://last.example/?isNative=true&a=1' },
  });
});

test.each([[[]], [['https://first.example/', 'no address']]])(
  'with the services %j there are two benefits',
  async (urls) => {
    await openBenefits(...urls);
    expect(screen.queryByText('Tech Services')).toBeNull();
    await press('Hassle Free Protection');
    expect(screen.getByText('Fast, Easy, Claims')).toBeOnTheScreen();
  },
);
