import { ignore } from '@/services/helpers/ignore';
import { isNumber, isString } from '@/services/helpers/json';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { isWebAddress } from '@/ui/web/pageMessage';

/** Outside input: the page may send anything under these names. */
interface ClaimsWebViewMessage {
  action: string;
  args?: { claimNumber?: unknown; url?: unknown };
}

/**
 * Does what a claims page asks for.
 * @param integration of the claim that the page is about, for the survey
 */
export function handleWebViewMessage(
  { action, args }: ClaimsWebViewMessage,
  navigation: Pick<AppNavigation, 'navigate' | 'setParams' | 'popToTop' | 'isFocused'>,
  integration?: string,
): void {
  switch (action) {
    case 'takeSurvey': {
      // A page that asks late would pull the user out of another tab.
      if (!args || !navigation.isFocused()) return;
      const { claimNumber: told } = args;
      const claimNumber = isString(told) || isNumber(told) ? String(told) : '';
      navigation.navigate('ClaimsNPSRecommendScreen', { claimNumber, integration });
      return;
    }
    case 'exitClaims':
      navigation.setParams({ hideBackButtonDialog: true });
      navigation.popToTop();
      return;
    case 'openUrl':
      if (isWebAddress(args?.url)) openWebUrl(args.url).catch(ignore);
      return;
  }
}
