// @tenant home
import { render } from '@testing-library/react-native';
import type { Features } from '@/config/features/featureTypes';
import { currentRoute, openApp, press, screen } from '@/testing/app';
import { MyBenefit, MyBenefitIcons } from './MyBenefitIcons';

/**
 * Makes one services card for each address, in the order given, and none without addresses. The
 * cards are marked disabled, yet the benefit still opens, as the screen doesn't look at that.
 */
function openBenefits(...urls: string[]) {
  const cards = urls.map((url) => ({ type: 'SERVICES', url, disabled: true }));
  const planCardsFeature = { sectionHeader: null, cards } as Features['planCardsFeature'];
  return openApp({ registered: true, features: { planCardsFeature }, route: 'MyBenefitsScreen' });
}

// Also shows how the address is rewritten: `isNative=no` becomes `isNative=true` in its place, and
// `a=1` stays.
test('the last services card gives the portal’s address', async () => {
  await openBenefits('https://first.example/', 'https://last.example/?isNative=no&a=1');
  await press('Tech Services');
  expect(currentRoute()).toMatchObject({
    name: 'QBHPortal',
    params: { uri: 'https://last.example/?isNative=true&a=1' },
  });
});

// Either there is no card, or the last one has no web address. In the second case the good first
// address isn't used.
test.each([[[]], [['https://first.example/', 'no address']]])(
  'with the services %j there are two benefits',
  async (urls) => {
    await openBenefits(...urls);
    expect(screen.queryByText('Tech Services')).toBeNull();
    await press('Hassle Free Protection');
    expect(screen.getByText('Fast, Easy, Claims')).toBeOnTheScreen();
  },
);

test('each benefit has a picture of its own, and an unknown one has none', async () => {
  // Turns the drawn tree into text, so that pictures can be compared; a benefit that draws nothing
  // gives "null".
  const pictureOf = async (benefit: string) =>
    JSON.stringify((await render(<MyBenefitIcons deductibleType={benefit} />)).toJSON());
  const pictures = new Set<string>();
  for (const benefit of Object.values(MyBenefit)) pictures.add(await pictureOf(benefit));
  // A set drops duplicates, so three entries mean that no two benefits share a picture.
  expect(pictures.size).toBe(3);
  expect(pictures).not.toContain('null');
  expect(await pictureOf('FREE_LUNCH')).toBe('null');
});
