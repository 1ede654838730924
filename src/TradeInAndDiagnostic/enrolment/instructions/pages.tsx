/*
 * Holds the wording of the help for finding an IMEI, with one page for iPads and one for Android
 * tablets. Both hand an introduction and an ordered list of sections to the same layout, so they
 * differ only in texts and pictures. A bullet may be plain text or a piece of JSX, which is how
 * the sentence with a link gets in among the others.
 */
import { IPAD_ACCOUNT_URL } from '@/config/environment';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { ignore } from '@/services/helpers/ignore';
import { InlineLink } from '@/ui/text/InlineLink';
import { styled, theme } from '@/ui/theme/styled';
import { InstructionsPage } from './InstructionsPage';
import { AccountSitePicture, DiallerPicture, SettingsPicture, TabletBackPicture } from './pictures';

/**
 * Used at two different moments: the sentence in signIn gets its texts once, when this module
 * loads, while the two pages ask for theirs at each render.
 */
const title = localize('TITLE');

const Link = styled(InlineLink, { color: theme.colors.linkTextColor, textDecorationLine: 'underline' });

/**
 * One sentence in three pieces, so that only the address in the middle reacts to a press. The
 * space that ends the first piece and the one that starts the last keep the words apart, so they
 * must stay. A rejected openURL goes to ignore and leaves no unhandled rejection behind.
 */
const signIn = (
  <>
    {title('Sign in to your Apple ID account at ')}
    <Link onPress={() => links.openURL(IPAD_ACCOUNT_URL).catch(ignore)}>{title('appleid.apple.com')}</Link>
    {title(' using your Apple ID.')}
  </>
);

/**
 * The sections stand in the order in which they are shown, and each heading must differ from the
 * others because the layout uses it as a key. The corner of 16 gives the drawn tablet rounder
 * edges than the 8 on the Android page.
 */
export const IpadInstructions = () => (
  <InstructionsPage
    introduction={title(
      "Your iPad has an IMEI number if it's a cellular model. Most iPads have a serial number but not an IMEI number. Here's how to find the IMEI number on your iPad.",
    )}
    sections={[
      {
        heading: title("In your iPad's Settings app: "),
        bullets: [
          title('Navigate to Settings > General and select About.'),
          title('Scroll down to locate the IMEI (if you have a cellular model, it will be there).'),
          title('Simply tap and hold the number to copy it.'),
        ],
        picture: <SettingsPicture corner={16} />,
      },
      {
        heading: title('To find it online: '),
        bullets: [
          signIn,
          title('Scroll down to your devices.'),
          title('Select your iPad. You might need to confirm your identity.'),
          title('If you have a cellular model, the IMEI for your iPad will be displayed.'),
        ],
        picture: <AccountSitePicture />,
      },
      {
        heading: title('On the back of your iPad:'),
        bullets: [
          title('Flip your iPad over.'),
          title(
            "Right below where it says 'iPad,' you'll find small text. You might need a magnifying glass to read it.",
          ),
          title("If it's an iPad cellular model, your IMEI will be listed there."),
        ],
        picture: <TabletBackPicture />,
      },
    ]}
  />
);

/**
 * The line break inside the introduction starts its last sentence on a new line. The second
 * section has the dialling code in its heading, its first bullet and its picture, so a change to
 * the code has to be made in all three.
 */
export const AndroidTabletInstructions = () => (
  <InstructionsPage
    introduction={title(
      "Your Android tablet has an IMEI number if it's a cellular model. Most Android tablets have a serial number but not an IMEI number.\nHere are several ways how to find the IMEI number on your Android tablet.",
    )}
    sections={[
      {
        heading: title("In your Android tablet's Settings app:"),
        bullets: [
          title('Open Settings app on your tablet.'),
          title(
            'Look for the About Tablet or About Device option. This may vary depending on your tablet’s manufacturer and Android version.',
          ),
          title(
            'Tap on About Tablet or similar and scroll down to locate the IMEI (if you have a cellular model, it will be there).',
          ),
        ],
        picture: <SettingsPicture corner={8} />,
      },
      {
        heading: title('Find your IMEI number by dialing *#06#'),
        bullets: [
          title('Open the Dial app on your tablet and type the code *#06#'),
          title(
            'Your tablet will either display the IMEI number automatically or you’ll need to tap the call button, depending on the manufacturer.',
          ),
          title('Take a note of the 15-digit IMEI number or capture a screenshot for future reference.'),
        ],
        picture: <DiallerPicture />,
      },
    ]}
  />
);
