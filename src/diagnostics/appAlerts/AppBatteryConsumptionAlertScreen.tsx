import { ReviewTrigger } from '../../app/rating/reviewTriggers';
import type { ScreenProps } from '../../config/routes';
import { localize } from '../../localization/localize';
import { QuenbySdk } from '../../platform/metricsSdk';
import { OrangeBoldDescriptionText } from '../alertKit/alertTexts';
import { AppAlertScreen } from './AppAlertScreen';

const label = localize('LABEL');

/** One app has drained the battery. */
export function AppBatteryConsumptionAlertScreen({ route }: ScreenProps<'AppBatteryConsumptionAlertScreen'>) {
  const data = route.params ?? {};
  const { app_name, percent_drop_by_app: percentDrop } = data;
  return (
    <AppAlertScreen
      code={QuenbySdk.AppBatteryConsumptionAlertCode}
      data={data}
      reviewTrigger={ReviewTrigger.BATTERY_CONSUMPTION_DIAGNOSTIC_PRIMARY_ACTION}
      title={localize('TITLE')('App using the most power')}
      advice={label('Force Stop this app from the App Info settings to extend your battery life.')}
      use={
        <>
          <OrangeBoldDescriptionText>{app_name}</OrangeBoldDescriptionText>
          {percentDrop !== undefined && (
            <>
              {' '}
              {label('has used')} <OrangeBoldDescriptionText>{percentDrop}%</OrangeBoldDescriptionText>{' '}
              {label('of your battery within the last half hour.')}
            </>
          )}
        </>
      }
    />
  );
}
