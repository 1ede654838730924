/*
 * Shows the alert about an app that drained the battery. The route's params go to AppAlertScreen
 * as the data, and its function child adds the percentage to the props that it receives. The inner
 * component makes the sentence from them and leaves the layout to AppAlert.
 */
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { QuenbySdk } from '@/platform/metricsSdk';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { getOrangeBoldDescriptionText } from '../alertKit/alertTexts';
import { sentence } from '../alertKit/sentence';
import { AppAlert, type AppAlertBodyProps } from './AppAlert';
import { AppAlertScreen } from './AppAlertScreen';

const label = localize('LABEL');

/** One app has drained the battery. */
export function AppBatteryConsumptionAlertScreen({ route }: ScreenProps<'AppBatteryConsumptionAlertScreen'>) {
  // Opened without params, the screen still works: the percentage is then undefined and the
  // general sentence is shown.
  const data = route.params ?? {};
  return (
    <AppAlertScreen
      code={QuenbySdk.AppBatteryConsumptionAlertCode}
      data={data}
      reviewTrigger={ReviewTrigger.BATTERY_CONSUMPTION_DIAGNOSTIC_PRIMARY_ACTION}
    >
      {(props) => <AppBatteryConsumptionAlert {...props} percentDrop={data.percent_drop_by_app} />}
    </AppAlertScreen>
  );
}

/**
 * Takes out the name, which AppAlert doesn't accept, and passes on the icon and the press handler
 * unchanged.
 */
function AppBatteryConsumptionAlert({
  appName,
  percentDrop,
  ...alert
}: AppAlertBodyProps & { percentDrop?: number | string }) {
  const app = getOrangeBoldDescriptionText(appName);
  // Works for a number and for text: 23 and '23' both give "23%". The result is used only if there
  // is a percentage.
  const share = `${percentDrop}%`;
  return (
    <AppAlert
      {...alert}
      title={localize('TITLE')('App using the most power')}
      advice={label('Force Stop this app from the App Info settings to extend your battery life.')}
      use={
        percentDrop === undefined
          ? label('An app has used a lot of your battery within the last half hour.')
          : sentence(
              app,
              label('has used'),
              getOrangeBoldDescriptionText(share),
              label('of your battery within the last half hour.'),
            )
      }
    />
  );
}
