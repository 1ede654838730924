/*
 * Greets the user and leads into the choice of services. Presenter only draws the scrolling text
 * and the button; the press comes back to the screen, which reports the start and then navigates.
 * The one route parameter isn't read here, just handed on to the next screen.
 */
import type { RouteParams } from '@/config/routes';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Body, Caption1, Headline, Title3 } from '@/ui/text/typography';
import { VerticalSpace } from '@/ui/text/VerticalSpace';
import { MainButton } from '../parts/buttons';
import { CreditsPanel } from '../parts/CreditsPanel';
import { ImageHeaderScreen } from '../parts/ImageHeaderScreen';
import { WelcomePicture } from '../parts/pictures';
import { ServiceSelectionStartedEvent } from '../selection/dynamicBundleEvents';

const label = localize('LABEL');

export function DynamicBundleLandingScreen({
  route,
}: {
  route: { params?: RouteParams['DynamicBundleLandingScreen'] };
}) {
  const navigation = useAppNavigation();
  // Replacing, not pushing, takes this screen off the stack, so going back from the bundle
  // selection doesn't return to the welcome. Without route params existingUserFlow is passed on as
  // undefined.
  const start = () => {
    analytics.trackEvent(ServiceSelectionStartedEvent());
    navigation.replace('BundleSelectionScreen', { existingUserFlow: route.params?.existingUserFlow });
  };
  return (
    <ImageHeaderScreen
      navigation={navigation}
      title="Welcome to Sundrel!"
      headerImage={WelcomePicture}
      scrollableContent={<Presenter onSubmit={start} />}
    />
  );
}

/**
 * Knows nothing of navigation or analytics: whatever a press should do comes in through onSubmit.
 */
const Presenter = ({ onSubmit }: { onSubmit: () => void }) => (
  <>
    <Title3>{label('Select the perks that are right for you!')}</Title3>
    <VerticalSpace height={8} />
    <Body>{label('You have 100 Credits to spend. Keep an eye on your balance.')}</Body>
    <CreditsPanel>
      <Headline>{label('100 Credits Included')}</Headline>
    </CreditsPanel>
    <Caption1>
      {label('Some services may require additional downloads and installation instructions.')}
    </Caption1>
    <VerticalSpace height={24} />
    <MainButton title={localize('TITLE')('Get Started')} onPress={onSubmit} />
  </>
);
