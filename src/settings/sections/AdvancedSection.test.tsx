/*
 * Draws the section with one setting disabled and the other enabled, and checks that the disabled
 * one leaves no row while the enabled one passes its press on.
 */
import { draw, press, screen } from '@/testing/app';
import { AdvancedSection } from './AdvancedSection';

test('only what is on offer has a row', async () => {
  const onPress = jest.fn();
  await draw(
    <AdvancedSection
      settings={{
        remoteSupportItem: { state: 'disabled' },
        sendDiagnosticsItem: { state: 'enabled', onPress },
      }}
      remoteSupportSettingTestID="remote"
      sendDiagnosticsSettingTestID="diagnostics"
    />,
  );
  expect(screen.queryByTestId('remote')).toBeNull();
  await press('diagnostics');
  expect(onPress).toHaveBeenCalledTimes(1);
});
