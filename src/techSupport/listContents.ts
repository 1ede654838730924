/*
 * Builds the texts and icons that tell a customer what live help offers, once for tech support and
 * once for filing a claim. Each builder makes a new plain object from an icon color given by the
 * caller. CalloutList draws the items in array order, and ContentOpen supplies the program's name
 * where the title is absent.
 */
import { localize } from '@/localization/localize';
import type { IconComponent } from '@/ui/icons/icon';
import { AgentIcon, BuildIcon, CameraIcon, InformationIcon, RibbonIcon } from './offer/icons';

interface CalloutItem {
  /**
   * CalloutList uses the title as the React key, so titles must differ within one list.
   */
  title: string;
  description: string;
  Icon: IconComponent;
  /**
   * Goes to the icon as its fill; left out, the fill is undefined.
   */
  iconColor?: string;
}

/** What the live-help dialog says while analysts are there. Without a title it shows the program's name. */
export interface CalloutListContent {
  title?: string;
  listItems: CalloutItem[];
}

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * Leaves the title out, so the dialog is headed by the program's name.
 */
export const techSupportListContent = (iconColor: string): CalloutListContent => ({
  listItems: [
    {
      title: title('Live tech analysts'),
      description: label(
        'Instantly talk to a live tech analyst for help with all of your connected device issues.',
      ),
      Icon: AgentIcon,
      iconColor,
    },
    {
      title: title('Our 99% resolution rate rocks'),
      description: label('Most issues are resolved on your first contact, by a single tech analyst.'),
      Icon: RibbonIcon,
      iconColor,
    },
    {
      title: title('Show us your problem'),
      description: label(
        'With your permission, we can use your camera to help with smart devices in your home.',
      ),
      Icon: CameraIcon,
      iconColor,
    },
  ],
});

/**
 * Sets its own title, which takes the place of the program's name in the dialog.
 */
export const fileClaimListContent = (iconColor: string): CalloutListContent => ({
  title: title('Filing a Claim is Easy'),
  listItems: [
    {
      title: title('Connect with tech support'),
      description: label(
        "Tap to Call or Chat with a tech analyst, who'll ask a few questions and may transfer you to a claims agent.",
      ),
      Icon: AgentIcon,
      iconColor,
    },
    {
      title: title('Provide your info'),
      description: label(
        'Have this information handy: your contract number, product type, brand, model and purchase price.',
      ),
      Icon: InformationIcon,
      iconColor,
    },
    {
      title: title('Get resolution'),
      description: label(
        'Resolve your issue by troubleshooting with our tech analyst or filing a claim with a claims agent.',
      ),
      Icon: BuildIcon,
      iconColor,
    },
  ],
});
