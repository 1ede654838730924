/*
 * Turns a screen test's result and the number of earlier failures into everything the result
 * screen shows. A pass, a failure with retakes left and a failure without them each have their own
 * texts and buttons. The two cards are worked out separately from the result, so they show which
 * test failed whatever the verdict.
 */
import type { ScreenTestResult } from '@/config/routes/hardwareTests';
import { localize } from '@/localization/localize';
import { HardwareTest, ResultCode } from '../hardwareTests';
import { hasPassed, retakeLimit } from './screenTestResults';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

export interface CardOfTest {
  description: string;
  hasFailed: boolean;
}

/**
 * The outcome is also the key by which the result screen finds its button handlers, so a new
 * outcome needs an entry there.
 */
interface Verdict {
  outcome: 'success' | 'failure' | 'outOfRetakes';
  titles: { titleText: string; subtitleText?: string; bodyText: string; underText?: string };
  buttons: { primaryButtonText: string; secondaryButtonText?: string };
  /** The failed tests, which a retake runs again. */
  test: HardwareTest[];
}

export interface ResultLayout extends Verdict {
  firstCard: CardOfTest;
  secondCard: CardOfTest;
}

/**
 * Shared by two verdicts: secondary while retakes are left, primary when there are none.
 */
const viewRepairOptions = button('View Repair Options');

const success: Verdict = {
  outcome: 'success',
  titles: {
    titleText: title('Success!'),
    subtitleText: label('Your mobile phone passed both tests.'),
    bodyText: label('Tap Continue to complete registration.'),
  },
  buttons: { primaryButtonText: button('Continue') },
  test: [],
};

/**
 * Lacks the failed tests, which differ by result and are added in verdictOn.
 */
const outOfRetakes: Omit<Verdict, 'test'> = {
  outcome: 'outOfRetakes',
  titles: {
    titleText: title('Out of retake opportunities.'),
    bodyText: label(
      'Your mobile phone is ineligible for registration since it didn’t pass both tests and you’re out of retakes.',
    ),
    underText: label(
      'To view repair options tap View Repair Options. Or skip this step to return to the Dashboard.',
    ),
  },
  buttons: { primaryButtonText: viewRepairOptions, secondaryButtonText: button('Skip') },
};

const failureTitles = {
  titleText: title('Issue detected.'),
  subtitleText: label("Your mobile phone didn't pass both tests."),
  bodyText: label('You can continue by retaking the failed test(s) or viewing repair options.'),
};

function verdictOn(result: ScreenTestResult, earlierFailures: number): Verdict {
  if (hasPassed(result)) return success;
  // Whatever isn't PASSED goes in, so a test without a verdict of its own is retaken as well. The
  // crack test comes first when both are listed.
  const test = [
    ...(result.screenCrack === ResultCode.PASSED ? [] : [HardwareTest.SCREEN_CRACK]),
    ...(result.touchScreen === ResultCode.PASSED ? [] : [HardwareTest.TOUCH_SCREEN]),
  ];
  // The limit counts failures before this one. With a limit of 3, the first failure has 0 earlier
  // ones and offers 3 retakes, the third has 2 and offers 1, and the fourth has 3 and ends here.
  if (earlierFailures >= retakeLimit) return { ...outOfRetakes, test };
  // Two whole phrases, so that each can be translated as one.
  const retake = test.length > 1 ? button('Retake Failed Tests') : button('Retake Failed Test');
  return {
    outcome: 'failure',
    titles: failureTitles,
    buttons: {
      primaryButtonText: `${retake} (${retakeLimit - earlierFailures} ${label('Left')})`,
      secondaryButtonText: viewRepairOptions,
    },
    test,
  };
}

export const determineScreen = (result: ScreenTestResult, earlierFailures: number): ResultLayout => ({
  ...verdictOn(result, earlierFailures),
  firstCard: { description: 'Screen Crack Detector', hasFailed: result.screenCrack !== ResultCode.PASSED },
  secondCard: { description: 'Touchscreen', hasFailed: result.touchScreen !== ResultCode.PASSED },
});
