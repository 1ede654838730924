/*
 * Turns the plan cards of the feature set into records that PlanCard can draw. A table gives each
 * known type its label, icon, tracking name and way of opening, and mapPlanLink joins that with
 * the url and disabled flag of the card. The result is an array of one record or none, which suits
 * flatMap. When the card's action runs, it reports the tap and then opens the browser, the portal,
 * the benefits screen or the caller's claim help.
 */
import type { PlanCard as PlanCardFeature } from '@/config/features/featureTypes';
import { localize } from '@/localization/localize';
import type { AnalyticsWrapper } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import type { ThemeRecord } from '@/ui/theme/themes';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { isWebAddress } from '@/ui/web/pageMessage';
import { ProtectionPlanCardTapped } from '../dashboard/homeDashboardEvents';
import type { PlanCardRecord } from './PlanCard';
import {
  AccountIcon,
  BenefitsIcon,
  CartIcon,
  ClaimIcon,
  FaqIcon,
  InstallationIcon,
  MovingIcon,
  type PlanIcon,
  ServicesIcon,
  SmartHomeIcon,
} from './planIcons';
import { urlWithQBHParams } from './urlWithQBHParams';

interface PlanLinkContext {
  navigation: Pick<AppNavigation, 'navigate'>;
  theme: ThemeRecord;
  analytics: Pick<AnalyticsWrapper, 'trackEvent'>;
  /**
   * Used by cards that open 'claimHelp', which need no url and so aren't disabled for want of one.
   */
  claimAction: () => void;
}

interface PlanLink {
  label: string;
  /** By which a tap is reported. */
  which: string;
  Icon: PlanIcon;
  /**
   * Picks the handler in mapPlanLink. 'browser' and 'portal' also make a web address the condition
   * for an enabled card.
   */
  opens: 'browser' | 'portal' | 'benefits' | 'claimHelp';
  warns?: boolean;
}

const label = localize('LABEL');

/**
 * Shared by two types that look and report alike but open differently: VIEW_POLICY in the browser
 * after a warning, VIEW_POLICY_NO_DIALOG in the portal without one.
 */
const account = { label: label('Manage My Account'), which: 'View policy', Icon: AccountIcon };

/**
 * As a Record over the card types it has to be complete: a type added to the features doesn't
 * compile until it has a row here.
 */
const planLinks: Record<PlanCardFeature['type'], PlanLink> = {
  VIEW_POLICY: { ...account, opens: 'browser', warns: true },
  VIEW_POLICY_NO_DIALOG: { ...account, opens: 'portal' },
  COVERAGE_FAQS: { label: label('Coverage FAQs'), which: 'Coverage FAQ', Icon: FaqIcon, opens: 'browser' },
  MOVING_GUIDE: {
    label: label('Moving Guide and Checklist'),
    which: 'Moving guide',
    Icon: MovingIcon,
    opens: 'browser',
  },
  FILE_CLAIM: { label: label('File a Claim'), which: 'File a claim', Icon: ClaimIcon, opens: 'portal' },
  FILE_CLAIM_MODAL: {
    label: label('Need to File a Claim?'),
    which: 'File a claim modal',
    Icon: ClaimIcon,
    opens: 'claimHelp',
  },
  TAZBRIN_SMART_SERVICES: {
    label: 'Tazbrin Smart Services',
    which: 'Tazbrin Smart Services',
    Icon: CartIcon,
    opens: 'browser',
  },
  VIEW_MY_BENEFITS: {
    label: label('View My Benefits'),
    which: 'View My Benefits',
    Icon: BenefitsIcon,
    opens: 'benefits',
  },
  SERVICES: {
    label: label('Access Tech Services'),
    which: 'Access Tech Services',
    Icon: ServicesIcon,
    opens: 'portal',
  },
  DRIMZA_VELQUIN_SMART_HOME: {
    label: label('Smart Home Products'),
    which: 'Smart Home Products',
    Icon: SmartHomeIcon,
    opens: 'browser',
  },
  DRIMZA_VELQUIN_SMART_HOME_SERVICES: {
    label: label('Home Installation Services'),
    which: 'Home Installation Services',
    Icon: InstallationIcon,
    opens: 'browser',
  },
};

/** Turns a card of the feature set into one to draw; into none when this version of the app doesn't know it. */
export const mapPlanLink =
  ({ navigation, theme, analytics, claimAction }: PlanLinkContext) =>
  ({ type, url, disabled }: PlanCardFeature): PlanCardRecord[] => {
    // The Record type promises a row, yet the lookup gives undefined when a type that the table
    // lacks arrives at run time.
    const link: PlanLink | undefined = planLinks[type];
    if (!link) return [];
    const { which, Icon, warns } = link;
    // Building the handlers opens nothing yet; the one that link.opens picks runs in onPress.
    const open = {
      browser: (page: string) => void openWebUrl(page).catch(ignore),
      // Only the portal's address gets the isNative parameter. The browser is given the address as
      // it stands.
      portal: (page: string) => navigation.navigate('QBHPortal', { uri: urlWithQBHParams(page) }),
      benefits: (page: string) =>
        navigation.navigate('MyBenefitsScreen', { url: page, analyticsIdentifier: which }),
      claimHelp: claimAction,
    }[link.opens];
    return [
      {
        label: link.label,
        icon: <Icon fill={theme.colors.primary} accent={theme.colors.white} />,
        // On a card with a warning this runs after Ok, not at the tap itself. For VIEW_POLICY, Ok
        // sends 'Accepted', then the tap event, then opens the browser; Cancel sends 'Denied' and
        // no tap event.
        onPress: () => {
          analytics.trackEvent(ProtectionPlanCardTapped(which));
          open(url ?? '');
        },
        ...(warns && { warningDialog: { type: 'external-login', analyticsIdentifier: which } }),
        // A card whose page is missing leads nowhere.
        disabled: disabled || (['browser', 'portal'].includes(link.opens) && !isWebAddress(url)),
      },
    ];
  };
