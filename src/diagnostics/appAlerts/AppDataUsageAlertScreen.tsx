/*
 * Shows the alert about an app that used much mobile data. The params pass through AppAlertScreen,
 * whose function child adds the amount; the inner component then words the sentence and hands it
 * to AppAlert.
 */
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { QuenbySdk } from '@/platform/metricsSdk';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { formatBytes } from '@/ui/text/formatBytes';
import { getOrangeBoldDescriptionText } from '../alertKit/alertTexts';
import { sentence } from '../alertKit/sentence';
import { AppAlert, type AppAlertBodyProps } from './AppAlert';
import { AppAlertScreen } from './AppAlertScreen';

const label = localize('LABEL');

/** One app has used much of the mobile data. */
export function AppDataUsageAlertScreen({ route }: ScreenProps<'AppDataUsageAlertScreen'>) {
  // Without params both the name and the amount are undefined, which leads to the general
  // sentence.
  const data = route.params ?? {};
  return (
    <AppAlertScreen
      code={QuenbySdk.AppDataUsageAlertCode}
      data={data}
      reviewTrigger={ReviewTrigger.APP_DATA_USAGE_DIAGNOSTIC_PRIMARY_ACTION}
    >
      {(props) => <AppDataUsageAlert {...props} dataUsed={data.total_mobile_data_usage} />}
    </AppAlertScreen>
  );
}

/**
 * The words between name and amount are looked up with spaces around them and then trimmed, since
 * sentence puts in spaces of its own.
 */
function AppDataUsageAlert({
  appName,
  dataUsed,
  ...alert
}: AppAlertBodyProps & { dataUsed?: number | string }) {
  // Both must be missing for the general sentence, unlike the battery alert, which looks at its
  // percentage alone. Streamly with '1234567' gives "Streamly has used 1.23 MB of cellular data
  // within the last 24 hours."
  const isUnknown = !appName && dataUsed === undefined;
  return (
    <AppAlert
      {...alert}
      title={localize('TITLE')('App using the most data')}
      advice={label('Force Stop this app from the App Info settings to reduce data usage.')}
      use={
        isUnknown
          ? label('An app has used a lot of cellular data within the last 24 hours.')
          : sentence(
              getOrangeBoldDescriptionText(appName),
              label(' has used ').trim(),
              getOrangeBoldDescriptionText(formatBytes(dataUsed)),
              label('of cellular data within the last 24 hours.'),
            )
      }
    />
  );
}
