/*
 * Asks for access to all files and leaves the screen once it is held. The allow button only opens
 * the settings and learns nothing from them; the answer is read again at each change of the app's
 * state. Both a granted access and the deny button end in the same closing function, which a flag
 * keeps from running twice.
 */
import FolderLock from 'lucide-react-native/icons/folder-lock';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StoragePermissionParams } from '@/config/routes/backup';
import { AdditionalPermissions } from '@/platform/additionalPermissions';
import { appState } from '@/platform/appState';
import { ignore } from '@/services/helpers/ignore';
import { DarkButton } from '../buttons/PillButtons';
import { lineIcon } from '../icons/icon';
import { Body, Headline, Title } from '../text/typography';
import { useTheme } from '../theme/ThemeProvider';

const AllFilesIcon = lineIcon(FolderLock);

interface RequestProps {
  navigation: { goBack(): void };
  route: { params?: StoragePermissionParams };
  additionalPermissionTitle: string;
  additionalPermissionSubTitle: string;
  additionalPermissionDesc: string;
  allowBtnTitle: string;
  denyBtnTitle: string;
}

/** Asks for the access to all files, which only the phone's settings give; closes its screen once that is held. */
export function AndroidStoragePermissionRequest({ navigation, route, ...texts }: RequestProps) {
  const { colors } = useTheme();
  // A return from the settings may come as two changes of the app's state.
  const isClosed = useRef(false);
  // Goes back first and then tells the opener, through the route's optional callback. The callback
  // gets no result and runs after a denial too, so the opener has to read the permission itself.
  function close(): void {
    if (isClosed.current) return;
    isClosed.current = true;
    navigation.goBack();
    route.params?.onStoragePermissionUpdate?.();
  }

  // The listener is registered once, yet through this it calls the closing function of the latest
  // render, with the current navigation and route.
  const onGranted = useEffectEvent(close);
  useEffect(() => {
    // A check that fails is ignored: the screen stays open, and the next change of state checks
    // again.
    const subscription = appState.addListener(() => {
      AdditionalPermissions.isExternalStorageManager().then((isHeld) => isHeld && onGranted(), ignore);
    });
    // A check may still be under way when the screen goes. With the flag set, its late answer
    // can't take the user back from another screen.
    return () => {
      isClosed.current = true;
      subscription.remove();
    };
  }, []);

  return (
    <View style={styles.body}>
      <Title accessibilityRole="header">{texts.additionalPermissionTitle}</Title>
      <View style={styles.row}>
        <AllFilesIcon width={40} height={40} fill={colors.chevronColor} />
        <View style={styles.texts}>
          <Headline textBreakStrategy="simple">{texts.additionalPermissionSubTitle}</Headline>
          <Body textBreakStrategy="simple">{texts.additionalPermissionDesc}</Body>
        </View>
      </View>
      <DarkButton
        title={texts.allowBtnTitle}
        onPress={() => void AdditionalPermissions.launchManageAllFilePermissionSettings().catch(ignore)}
      />
      <DarkButton secondary title={texts.denyBtnTitle} onPress={close} style={styles.second} />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { padding: 24 },
  row: { flexDirection: 'row', gap: 16, marginVertical: 32 },
  texts: { flex: 1, gap: 4 },
  second: { marginTop: 0 },
});
