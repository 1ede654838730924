/*
 * Turns scan findings and unused shields into cards with a primary and a secondary button.
 * `findingCards` filters the record with the caller's test and builds one card per listed finding,
 * apps first. Ignoring goes through the findings store, whose change then renders the lists again,
 * while uninstalling and deleting go straight to the malware SDK. Each tap is reported to
 * analytics before its action starts.
 */
import Settings from 'lucide-react-native/icons/settings';
import { memo, type ReactElement } from 'react';
import { localize } from '@/localization/localize';
import { type AppFinding, type FileFinding, MalwareSDK } from '@/platform/malwareSdk';
import { systemAlert } from '@/platform/systemAlert';
import { analytics } from '@/services/analytics/analytics';
import { lineIcon } from '@/ui/icons/icon';
import { WarningTriangleIcon } from '@/ui/icons/WarningTriangleIcon';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { IssueCard } from '../../shared/IssueCard';
import { tellFailure } from '../../shared/tellFailure';
import type { SHIELD } from '../../shields';
import { AntivirusIgnoreTappedEvent, AntivirusPrimaryActionTappedEvent } from '../antivirusEvents';
import { findings } from '../findings';
import { ActionType, type ScanRecord } from '../scanRecord';
import { shieldDescription, shieldName } from '../shieldTexts';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');
const SettingsIcon = lineIcon(Settings);

/**
 * Defined once at module level so that the memoized cards get the same function on each render.
 */
const ignoreApp = (value: string) => void findings.dispatch({ type: ActionType.IGNORED_APP, value });
const ignoreFile = (value: string) => void findings.dispatch({ type: ActionType.IGNORED_FILE, value });

/** Apps, then files. A card stays until the engine reports that its app or file is gone. */
export function findingCards(
  { appsResult, dirsResult }: ScanRecord,
  isListed: (finding: AppFinding | FileFinding) => boolean,
): ReactElement[] {
  // The engine may list a package or a path twice.
  const counts = new Map<string, number>();
  // Numbers repeated identities so that React keys stay unique: a package listed twice gets
  // `com.example 1` and `com.example 2`. The map is new for each call, so the same list gives the
  // same keys again.
  const keyOf = (identity: string) => {
    counts.set(identity, (counts.get(identity) ?? 0) + 1);
    return `${identity} ${counts.get(identity)}`;
  };
  // Filtering comes before the numbering, so an entry that isn't listed uses up no number.
  return [
    ...appsResult
      .filter(isListed)
      .map((app) => (
        <AppIssueCard key={keyOf(app.packageName)} scanAppResult={app} onClickIgnoreApp={ignoreApp} />
      )),
    ...dirsResult
      .filter(isListed)
      .map((file) => (
        <FileIssueCard key={keyOf(file.filePath)} scanDirResult={file} onClickIgnoreFile={ignoreFile} />
      )),
  ];
}

interface AppIssueCardProps {
  scanAppResult: AppFinding;
  onClickIgnoreApp: (packageName: string) => void;
}

/**
 * Skips rendering while the finding object and the handler are the same as before.
 */
const AppIssueCard = memo(
  ({
    scanAppResult: { appName, packageName, affectedType, isIgnored },
    onClickIgnoreApp,
  }: AppIssueCardProps) => (
    <IssueCard
      title={appName}
      icon={<WarningTriangleIcon />}
      description={
        affectedType === 'Risk'
          ? title('This App may contain malware! It may harm your device.')
          : title('This App contains malware! It may harm your device.')
      }
      primaryButtonTitle={button('Uninstall')}
      onClickPrimaryButton={() => {
        analytics.trackEvent(AntivirusPrimaryActionTappedEvent(true, packageName, isIgnored));
        // The async wrapper also turns an error thrown synchronously by the SDK into a rejection,
        // so `tellFailure` sees both kinds.
        (async () => MalwareSDK.uninstallPackage(packageName))().catch(tellFailure);
      }}
      secondaryButtonTitle={isIgnored ? '' : button('Ignore')}
      onClickSecondaryButton={() => {
        analytics.trackEvent(AntivirusIgnoreTappedEvent(true, packageName));
        onClickIgnoreApp(packageName);
      }}
    />
  ),
);

/**
 * Indexed first by kind of file, then by severity; the texts are localized once, when the module
 * loads.
 */
const fileDescriptions = {
  apk: {
    risk: label('This APK may contain malware! It may harm your device.'),
    malware: label('This APK contains malware! It may harm your device.'),
  },
  other: {
    risk: label('This File may contain malware! It may harm your device.'),
    malware: label('This File contains malware! It may harm your device.'),
  },
};

interface FileIssueCardProps {
  scanDirResult: FileFinding;
  onClickIgnoreFile: (filePath: string) => void;
}

const FileIssueCard = memo(
  ({
    scanDirResult: { fileName, filePath, affectedType, isIgnored },
    onClickIgnoreFile,
  }: FileIssueCardProps) => {
    // The test is case-sensitive, so `GAME.APK` is shown as an ordinary file under its full name.
    const isApk = fileName.endsWith('.apk');
    // `game.apk` becomes `game APK`. This name is for display and analytics; the SDK and the store
    // work with `filePath`.
    const name = isApk ? `${fileName.split('.apk')[0]} APK` : fileName;
    const deleteFile = async () => MalwareSDK.deleteFile(filePath);
    return (
      <IssueCard
        title={name}
        icon={<WarningTriangleIcon />}
        description={fileDescriptions[isApk ? 'apk' : 'other'][affectedType === 'Risk' ? 'risk' : 'malware']}
        primaryButtonTitle={button('Delete')}
        onClickPrimaryButton={() => {
          // Sent on the tap, before the confirmation, so it also counts deletions that the user
          // then cancels.
          analytics.trackEvent(AntivirusPrimaryActionTappedEvent(false, name, isIgnored));
          // Deletion starts from the OK button alone. The card isn't removed here, as it follows
          // the stored record.
          systemAlert.alert(name, label('Do you want to delete the file?'), [
            { text: button('Cancel'), style: 'cancel' },
            { text: button('OK'), onPress: () => void deleteFile().catch(tellFailure) },
          ]);
        }}
        secondaryButtonTitle={isIgnored ? '' : button('Ignore')}
        onClickSecondaryButton={() => {
          analytics.trackEvent(AntivirusIgnoreTappedEvent(false, name));
          // The path identifies the file in the store, since files in different folders can share
          // a name.
          onClickIgnoreFile(filePath);
        }}
      />
    );
  },
);

interface UnusedFeatureCardProps {
  shield: SHIELD;
  onClickIgnoreFeauture: (shield: SHIELD) => void;
  onClickTurnOnFeauture: (shield: SHIELD) => void;
}

/**
 * Calls the theme hook while rendering, so use it as a JSX element and not as a plain function.
 */
export const UnusedFeatureCard = ({
  shield,
  onClickIgnoreFeauture,
  onClickTurnOnFeauture,
}: UnusedFeatureCardProps) => (
  <IssueCard
    title={shieldName(shield)}
    icon={<SettingsIcon width={32} height={32} fill={useTheme().colors.issueCardSettingIconColor} />}
    description={shieldDescription(shield)}
    primaryButtonTitle={button('Turn On')}
    onClickPrimaryButton={(name) => {
      analytics.trackEvent(AntivirusPrimaryActionTappedEvent(true, name));
      // The caller does the actual work and sends its own event for unused features, so one tap is
      // reported twice under different names.
      onClickTurnOnFeauture(shield);
    }}
    secondaryButtonTitle={button('Ignore')}
    onClickSecondaryButton={() => {
      analytics.trackEvent(AntivirusIgnoreTappedEvent(true, shieldName(shield)));
      onClickIgnoreFeauture(shield);
    }}
  />
);
