/*
 * Decides whether going back from a claim leads straight to the first screen of the stack or asks
 * the user first.
 */
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';

interface ClaimRoute {
  /**
   * Set by `handleWebViewMessage` when the page reports that it is done.
   */
  params?: { hideBackButtonDialog?: boolean };
}

/** Leaves the claim; asks first while there is something to lose. */
export function handleNavigationBack(
  navigation: Pick<AppNavigation, 'popToTop'>,
  { params }: ClaimRoute = {},
): void {
  // Without a route or params the question is asked.
  if (params?.hideBackButtonDialog === true) {
    navigation.popToTop();
    return;
  }
  // The function returns while the alert is still open; only Quit leaves, and Cancel just closes
  // it.
  systemAlert.alert(
    localize('TITLE')('Are you sure you want to quit?'),
    localize('LABEL')(
      "Your progress won't be saved. If you need to change an answer, give our Care Specialists a call.",
    ),
    [
      { text: localize('BUTTON')('Cancel'), style: 'cancel' },
      { text: localize('BUTTON')('Quit'), style: 'destructive', onPress: () => navigation.popToTop() },
    ],
  );
}
