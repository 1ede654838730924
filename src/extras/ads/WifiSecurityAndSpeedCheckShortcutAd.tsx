/*
 * Draws a modal notice about the tool list behind a long press on the app icon. Mounting it
 * already records the ad as shown, whatever the user then does with it. Both ways of closing and
 * the button end in `close`, which turns `isVisible` off; NoticeBox then fades out and reports
 * through `onFadeState`, and that report is what calls `onClosed`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { longName } from '@/config/nativeTenantValues';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Illustration } from '@/ui/illustrations/Illustration';
import { useDimensions } from '@/ui/screen/useDimensions';
import { Body1, Title3Emphasized } from '@/ui/text/typography';
import { NoticeBox } from '../parts/NoticeBox';
import { WifiSecurityAndSpeedCheckShortcutAdPersistance as persistence } from './shortcutAdPersistence';

const title = localize('TITLE')('Get to your tools faster!');

/** Tells of the menu behind the app's icon. `onClosed` comes when it has faded out. */
export function WifiSecurityAndSpeedCheckShortcutAd({ onClosed }: { onClosed: () => void }) {
  const [isVisible, setVisible] = useState(true);
  // The empty list ties the write to mounting, not to closing. `void` keeps the promise from being
  // returned, since React expects an effect to return a cleanup function or nothing. A failed
  // write is ignored and the notice still shows.
  useEffect(() => void persistence.setWifiSecurityAndSpeedCheckShortcutAdShown(true).catch(ignore), []);
  // The picture is left out unless the tenant has one for both platforms.
  const { shortcutsAdIosImage: ios, shortcutsAdAndroidImage: android } = whiteLabelConfiguration;
  // In a low window, the button keeps its place.
  const pictureHeight = Math.min(215, 0.3 * useDimensions().window.height);
  const close = () => setVisible(false);

  // The picture takes 30% of the window's height, capped at 215: a height of 600 gives 180, while
  // 800 would give 240 and so gets 215.
  return (
    <NoticeBox
      visible={isVisible}
      shouldUseModal
      accessibilityLabel={title}
      onClose={close}
      onDismiss={close}
      onFadeState={(isShown) => isShown || onClosed()}
    >
      {ios && android && <Illustration name={isIOS ? ios : android} width={300} height={pictureHeight} />}
      <Title3Emphasized accessibilityRole="header" style={styles.text}>
        {title}
      </Title3Emphasized>
      <Body1 style={styles.text}>
        {localize('LABEL')(
          'Tap and hold the {{appName}} app icon on your home screen and view the list of tools. Then, choose your favorite tool.',
          { appName: longName },
        )}
      </Body1>
      <DarkButton title={localize('BUTTON')('Got It!')} onPress={close} />
    </NoticeBox>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
