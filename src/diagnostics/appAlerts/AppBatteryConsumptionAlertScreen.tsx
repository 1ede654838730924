import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { QuenbySdk } from '@/platform/metricsSdk';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { OrangeBoldDescriptionText } from '../alertKit/alertTexts';
import { sentence } from '../alertKit/sentence';
import { AppAlertScreen } from './AppAlertScreen';

const label = localize('LABEL');

/** One app has drained the battery. */
export function AppBatteryConsumptionAlertScreen({ route }: ScreenProps<'AppBatteryConsumptionAlertScreen'>) {
  const data = route.params ?? {};
  const app = <OrangeBoldDescriptionText>{data.app_name}</OrangeBoldDescriptionText>;
  const percent = data.percent_drop_by_app;
  const share = `${percent}%`;
  const withoutFigure = data.app_name
    ? app
    : label('An app has used a lot of your battery within the last half hour.');
  return (
    <AppAlertScreen
      code={QuenbySdk.AppBatteryConsumptionAlertCode}
      data={data}
      reviewTrigger={ReviewTrigger.BATTERY_CONSUMPTION_DIAGNOSTIC_PRIMARY_ACTION}
      title={localize('TITLE')('App using the most power')}
      advice={label('Force Stop this app from the App Info settings to extend your battery life.')}
      use={
        percent === undefined
          ? withoutFigure
          : sentence(
              app,
              label('has used'),
              <OrangeBoldDescriptionText>{share}</OrangeBoldDescriptionText>,
              label('of your battery within the last half hour.'),
            )
      }
    />
  );
}
