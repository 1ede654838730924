/*
 * Draws the hook within the app's navigation and checks that the arrow's visibility arrives in the
 * params of the current route, where other code can read it.
 */
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { currentRoute, drawHook, settled } from '@/testing/app';
import { useHomeScreenActions } from './useHomeScreenActions';

test('the home’s route is told whether its arrow shows', async () => {
  const { result } = await drawHook(() => useHomeScreenActions(useAppNavigation()));
  await settled(() => result.current.onChangeBackupVisible(true));
  expect(currentRoute()?.params).toMatchObject({ isArrowVisible: true });
});
