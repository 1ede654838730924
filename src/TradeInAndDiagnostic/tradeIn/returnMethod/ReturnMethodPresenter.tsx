/*
 * Lets the user choose where to drop off the device, look up a store and agree to the terms before
 * accepting the offer. The chosen store and the consent are local state, and the parent hears of
 * the store only when a button passes it to onAccept or onLocate. The parent does the work and
 * reports it through isLoading, which shows on the button and as an overlay.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { useState } from 'react';
import { DropOffStores } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { TextButton } from '@/ui/buttons/TextButton';
import { lineIcon } from '@/ui/icons/icon';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { Body } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Bold } from '../../parts/Bold';
import { FlowBody } from '../../parts/FlowBody';
import { Choice, StepButton } from '../parts/stepParts';
import { ConsentRow } from './ConsentRow';

const label = localize('LABEL');

const Pin = lineIcon(MapPin);
/**
 * A component of its own, because the colour comes from a hook, which can't be called at module
 * level.
 */
const LocateIcon = () => <Pin fill={useTheme().colors.primary} />;

const methods = [
  { value: DropOffStores.RuvaloStore, text: label('Ruvalo store drop off') },
  { value: DropOffStores.BrelvinStore, text: label('Brelvin store drop off') },
];

/**
 * The expiry date is printed between two texts with nothing added, so the caller must bring the
 * full stop and the space: "05/03/2026. " runs on into "This means if".
 */
interface PresenterProps {
  /** Without it nothing is said of an expiry. */
  expiryDate?: string;
  isLoading: boolean;
  onAccept: (store: DropOffStores) => void;
  onLocate: (store: DropOffStores) => void;
}

export function Presenter({ expiryDate, isLoading, onAccept, onLocate }: PresenterProps) {
  // One store is chosen from the start, so the callbacks have a store to pass and only the consent
  // holds back the button.
  const [store, setStore] = useState<DropOffStores>(DropOffStores.RuvaloStore);
  // Starts unticked on each mount, and unticking it disables the button again.
  const [hasAgreed, setAgreed] = useState(false);
  return (
    <FlowBody
      heading={localize('TITLE')('How would you like to return your device to us?\u200b')}
      buttons={
        <StepButton
          title={localize('BUTTON')('Complete & Accept Offer')}
          disabled={!hasAgreed}
          isLoading={isLoading}
          onPress={() => onAccept(store)}
        />
      }
    >
      <Body>
        {label("We'll cover any shipping costs, all you'll need is your device and a code we'll send you.")}
      </Body>
      {expiryDate && (
        <Body>
          {label('Your trade in value will expire if you don’t send your device back by ')}
          <Bold>{expiryDate}</Bold>
          {label(
            "This means if you don't send back your device by this date your credit will not be applied.",
          )}
        </Body>
      )}
      <Choice label={label('Return method')} options={methods} selected={store} onSelect={setStore} />
      <TextButton text={label('Locate a store')} Icon={LocateIcon} onPress={() => onLocate(store)} />
      <ConsentRow isSelected={hasAgreed} onValueChange={setAgreed} />
      <LoadingOverlay visible={isLoading} />
    </FlowBody>
  );
}
