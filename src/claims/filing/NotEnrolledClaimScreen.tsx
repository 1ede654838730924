/*
 * Tells the user, within the common screen container, that claims can't be filed in the app yet;
 * it takes no props.
 */
import { localize } from '@/localization/localize';
import { NotEnrolledNotice } from '@/protection/NotEnrolledNotice';
import { Container } from '@/ui/screen/Container';

export const NotEnrolledClaimScreen = () => (
  <Container>
    <NotEnrolledNotice
      subject="claim"
      title={localize('LABEL')('The ability to file a claim on your mobile device is on the way!')}
    />
  </Container>
);
