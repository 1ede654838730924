/*
 * Offers a row that starts a feedback mail, provided that the features name an address for it. The
 * press builds a mailto link and leaves the writing to the phone's mail app.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { useFeatures } from '@/services/features/features';
import { SettingsDetailItem } from '../list/SettingsDetailItem';

export function FeedbackSettingsListItem() {
  const { inAppFeedback } = useFeatures();
  if (!inAppFeedback?.emailAddress) return null;
  return (
    <SettingsDetailItem
      title={localize('LABEL')('Share your feedback')}
      description={localize('LABEL')('Have a suggestion? We would love to hear it.')}
      onPress={() => writeTo(inAppFeedback.emailAddress)}
    />
  );
}

function writeTo(emailAddress: string): void {
  // The subject has to be encoded: a name such as "A & B" would otherwise end it at the ampersand,
  // where it now becomes "A%20%26%20B".
  const subject = localize('LABEL')('{{whiteLabelName}} Feedback', whiteLabelConfiguration);
  links
    .openURL(`mailto:${emailAddress}?subject=${encodeURIComponent(subject)}`)
    .catch((error) => console.error(`Unable to open url ${JSON.stringify(error)}`));
}
