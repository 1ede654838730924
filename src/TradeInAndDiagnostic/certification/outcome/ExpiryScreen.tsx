/*
 * Tells the user that the approval has expired and offers to start over. The screen holds the
 * navigation and the storage call, and its presenter only draws and reports the press.
 */
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { useNoHardwareBack } from '@/ui/navigation/useNoHardwareBack';
import { storeExpirationDate } from '../../approvalExpiry';
import { FlowBody } from '../../parts/FlowBody';
import { OutcomeMessage } from '../../parts/OutcomeMessage';
import { ExpiryPicture } from '../../parts/outcomePictures';

const title = localize('TITLE')('Sorry, your upgrade approval expired');
const text = localize('LABEL')(
  'You can re-evaluate this device again at any time for an upgrade at your nearest YELTO store.',
);
const startOverText = localize('BUTTON')('Start Over');

export function ExpiryScreen() {
  const navigation = useAppNavigation();
  useNoHardwareBack();
  // A reset, not a navigate: the overview becomes the single route, so going back can't return to
  // the expired approval.
  const showOverviewAlone = () => navigation.reset({ index: 0, routes: [{ name: 'UpgradeOverviewScreen' }] });
  // The stored expiry is written first, here without a date, and the overview opens only after
  // that succeeds. On failure this screen stays, and the button can be pressed again.
  const startOver = () => void storeExpirationDate().then(showOverviewAlone, ignore);
  return <ExpiryPresenter onStartOverPressed={startOver} />;
}

function ExpiryPresenter({ onStartOverPressed }: { onStartOverPressed: () => void }) {
  return (
    <FlowBody
      buttons={
        <DarkButton secondary testID="start-over-button" title={startOverText} onPress={onStartOverPressed} />
      }
    >
      <OutcomeMessage picture={<ExpiryPicture />} title={title} text={text} />
    </FlowBody>
  );
}
