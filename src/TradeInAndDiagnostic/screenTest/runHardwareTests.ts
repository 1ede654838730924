/*
 * Launches the screen tests and leads to their result, both for a first run and for a retake.
 */
import type { AppStore } from '@/services/appStore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { hideModal } from '@/services/store/registrationModal';
import { type HardwareTest, runTests, startSdk } from '../hardwareTests';
import { defaultTestTheme } from '../runner/testThemes';
import { convertScreenTestResult, testEscape } from './screenTestResults';

interface ScreenTestLaunch {
  /**
   * Asks for navigate alone, so a caller needs no full navigation object.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
  test: readonly HardwareTest[];
  dispatch: AppStore['dispatch'];
}

/** Runs screen tests and, unless the user leaves them, shows their result. Rejects when they can't run. */
export async function runHardwareTests({ navigation, test, dispatch }: ScreenTestLaunch): Promise<void> {
  if (!(await startSdk())) return;
  const run = await runTests({ hardwareTests: test }, defaultTestTheme);
  // Leaving the tests keeps the modal and the current screen as they were, so an ended retake
  // still shows the earlier result.
  if (testEscape(run)) return;
  dispatch(hideModal());
  navigation.navigate('HardwareTestResultScreen', { results: convertScreenTestResult(run) });
}
