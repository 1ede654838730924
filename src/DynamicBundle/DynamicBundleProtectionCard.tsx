/*
 * Shows a card to the experiment group that leads out of the app to the policy documents. A press
 * does not open the page directly: it raises an alert that names the site, and only OK goes on to
 * it. The card keeps no state and draws nothing for other groups.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { POLICY_OFFERS_URL } from '@/config/environment';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { useDynamicBundling } from '@/services/bundles/useDynamicBundling';
import { ignore } from '@/services/helpers/ignore';
import { NotificationCard } from '@/ui/cards/NotificationCard';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { openWebUrl } from '@/ui/web/openWebUrl';

const title = localize('TITLE');
const button = localize('BUTTON');

/**
 * The domain in the text is taken from the same constant as the page, so both change together.
 * That constant must be an absolute URL, as `new URL` throws on anything else. The catch keeps a
 * page that fails to open from becoming an unhandled rejection.
 */
const offerDocuments = () =>
  systemAlert.alert(
    title('Just a heads up…'),
    localize('LABEL')(
      'You are being redirected to {{domain}}. You will need your account number and zip code to access your policy docs.',
      { domain: new URL(POLICY_OFFERS_URL).hostname },
    ),
    [
      { text: button('Cancel'), style: 'cancel' },
      { text: button('OK'), onPress: () => openWebUrl(`${POLICY_OFFERS_URL}/my-account`).catch(ignore) },
    ],
  );

/** Leads the experiment group to its policy documents. */
export function DynamicBundleProtectionCard() {
  // The theme is read before the early return, and the second hook sits in the condition itself,
  // so both run in every render.
  const { protectionIconColor } = useTheme().colors;
  if (useDynamicBundling()?.group !== 'experiment') return null;
  return (
    <NotificationCard
      testID="dynamic-bundling-protection-card"
      title={title('Protected')}
      icon={
        <Svg width={24} height={26} viewBox="0 0 24 26" aria-hidden>
          <Path
            fill={protectionIconColor}
            fillRule="evenodd"
            d="M12 0c4 2.6 7.5 4 11.5 4v7.5C23.5 19 19 23.5 12 26 5 23.5.5 19 .5 11.5V4C4.5 4 8 2.6 12 0ZM5.8 13.4l4.7 4.7 8-8.6-1.8-1.7-6.2 6.7-2.9-2.9Z"
          />
        </Svg>
      }
      onPress={offerDocuments}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({ card: { marginTop: 8, marginHorizontal: 16 } });
