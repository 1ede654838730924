/*
 * Checks through the rendered cards that `benefitCallOutOption` decides whether the additional
 * description appears, and that pressing it reaches `onClick`.
 */
import { Benefit } from '@/config/benefits';
import { draw, press, screen } from '@/testing/app';
import { Benefits } from './BenefitCard';
import * as looks from './benefitLooks';

test('only a benefit with a call-out ends in its additional description, which opens it', async () => {
  // Both benefits get a description, so its absence on one can only come from the call-out option.
  jest.spyOn(looks, 'benefitAdditionalDescription').mockImplementation((benefit) => `Try ${benefit}`);
  jest.spyOn(looks, 'benefitCallOutOption').mockImplementation((benefit) => benefit === Benefit.SPEED_CHECK);
  const onClick = jest.fn();
  await draw(
    <Benefits
      benefits={[Benefit.WIFI_SECURITY, Benefit.SPEED_CHECK]}
      onClick={onClick}
      onbackUpHelperBtnClick={jest.fn()}
    />,
  );
  expect(screen.queryByText('Try wifi_security')).toBeNull();
  await press('Try speed_check');
  // Comparing the whole call list also proves that one press gives exactly one call.
  expect(onClick.mock.calls).toEqual([[Benefit.SPEED_CHECK]]);
});
