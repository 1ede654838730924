/*
 * Builds the look and the texts handed to the hardware test SDK. The default theme and the end
 * text are made once, when the module loads, so they keep the wording localize gave them then.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import type { HardwareTestTheme } from '@/platform/hardwareTests';
import { themes } from '@/ui/theme/themes';

/**
 * Without a skip text the spread adds nothing, so the skipTestTextDesc key is absent rather than
 * undefined.
 */
export const createHardwareTestTheme = (cancelText: string, skipText?: string): HardwareTestTheme => ({
  accentColor: themes[whiteLabelConfiguration.theme].colors.primary,
  cancelDiagnosticsTextDesc: cancelText,
  ...(skipText && { skipTestTextDesc: skipText }),
});

export const defaultTestTheme = createHardwareTestTheme(
  localize('LABEL')(
    'Cancelling the assessment process will prevent us from finding accurate offers for your phone. Are you sure you want to cancel?',
  ),
);

export const endTestsText = localize('LABEL')(
  "If you end the diagnostic tests now, you'll be brought back to the previous page. Are you sure you want to end the tests?",
);
