/*
 * Tells iPad owners that the program doesn't take their device, and shows the store card below.
 * openOutcome leads here in place of the congratulations; the screen keeps no state and takes no
 * params.
 */
import { localize } from '@/localization/localize';
import { FlowBody } from '../../parts/FlowBody';
import { OutcomeMessage } from '../../parts/OutcomeMessage';
import { RejectionPicture } from '../../parts/outcomePictures';
import { LocationCardComponent } from './LocationCardComponent';

const notSupported = localize('LABEL')('iPads are not supported by the YELTO NEXT program');

const IPadRejectionComponent = () => <OutcomeMessage picture={<RejectionPicture />} title={notSupported} />;

export function IPadRejectionScreen() {
  return (
    <FlowBody style={{ backgroundColor: 'white' }}>
      <IPadRejectionComponent />
      <LocationCardComponent />
    </FlowBody>
  );
}
