import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { QuenbySdk } from '@/platform/metricsSdk';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { OrangeBoldDescriptionText } from '../alertKit/alertTexts';
import { sentence } from '../alertKit/sentence';
import { formatBytes } from '../formatBytes';
import { AppAlertScreen } from './AppAlertScreen';

const label = localize('LABEL');

/** One app has used much of the mobile data. */
export function AppDataUsageAlertScreen({ route }: ScreenProps<'AppDataUsageAlertScreen'>) {
  const data = route.params ?? {};
  const isUnknown = !data.app_name && data.total_mobile_data_usage === undefined;
  return (
    <AppAlertScreen
      code={QuenbySdk.AppDataUsageAlertCode}
      data={data}
      reviewTrigger={ReviewTrigger.APP_DATA_USAGE_DIAGNOSTIC_PRIMARY_ACTION}
      title={localize('TITLE')('App using the most data')}
      advice={label('Force Stop this app from the App Info settings to reduce data usage.')}
      use={
        isUnknown
          ? label('An app has used a lot of cellular data within the last 24 hours.')
          : sentence(
              <OrangeBoldDescriptionText>{data.app_name}</OrangeBoldDescriptionText>,
              label(' has used ').trim(),
              <OrangeBoldDescriptionText>
                {formatBytes(data.total_mobile_data_usage)}
              </OrangeBoldDescriptionText>,
              label('of cellular data within the last 24 hours.'),
            )
      }
    />
  );
}
