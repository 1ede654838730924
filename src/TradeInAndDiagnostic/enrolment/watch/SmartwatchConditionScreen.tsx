/*
 * Asks whether the watch's screen is undamaged before its number is taken. An undamaged watch goes
 * on to the choice of its IMEI, a damaged one to the screen that turns it down. Nothing about the
 * answer is stored: it only decides the route.
 */
import { DeviceType } from '@/config/deviceKinds';
import { HOME_WEBSITE_URL } from '@/config/environment';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { ignore } from '@/services/helpers/ignore';
import { InlineLink } from '@/ui/text/InlineLink';
import { Body1 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { Question } from '../parts/Question';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';

const label = localize('LABEL');

/**
 * A failure to open the page is swallowed, so the question stays usable and no rejection goes
 * unhandled.
 */
const openTerms = () => links.openURL(`${HOME_WEBSITE_URL}/terms-and-conditions`).catch(ignore);

export function SmartwatchConditionScreen() {
  const { navigation, bar } = useEnrolmentNavigation();
  return (
    <Question
      bar={bar}
      heading={localize('TITLE')(
        'Your smartwatch screen must be free from any damage like cracks, chips, etc.',
      )}
      yes={{
        text: label('Yes, it’s free from damage'),
        // The device type travels as a route parameter, so the next screen knows that the number
        // is a watch's.
        onContinue: () => navigation.navigate('ImeiSelectionScreen', { deviceType: DeviceType.Watch }),
      }}
      no={{
        text: label('No, it’s damaged'),
        // No parameters are needed here, as this branch ends the enrolment of the watch.
        onContinue: () => navigation.navigate('SmartwatchDamagedScreen'),
      }}
    >
      <Body1>
        {label(
          "Please note: If there's damages you knew about prior to your coverage start date, your claim may be denied, as per the program's ",
        )}
        <Link onPress={openTerms}>{localize('BUTTON')('terms and conditions.')}</Link>
      </Body1>
    </Question>
  );
}

const Link = styled(InlineLink, { color: theme.colors.primary, textDecorationLine: 'underline' });
