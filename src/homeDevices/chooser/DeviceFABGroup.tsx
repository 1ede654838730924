/*
 * Shows the add button and an overlay that draws attention to it through a cutout. The button
 * reports its measured width, and storage tells whether the overlay was shown before; once the
 * width is known and no mark is stored, the next focus event opens it. From there the overlay
 * becomes closed or pressed, and pressed makes the button open its own actions.
 */
import { useRoute } from '@react-navigation/native';
import Plus from 'lucide-react-native/icons/plus';
import { useEffect, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useAsyncStorage } from '@/services/storage/useAsyncStorage';
import { FABGroup } from '@/ui/fab/FABGroup';
import { Overlay } from '@/ui/fab/Overlay';
import { useCutoutPosition } from '@/ui/fab/useCutoutPosition';
import { lineIcon } from '@/ui/icons/icon';
import { useDismissByBack } from '@/ui/modal/useDismissByBack';
import { Portal } from '@/ui/portal/Portal';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { OverlayContent, SearchAddManualIcon } from './OverlayContent';

const AddIcon = lineIcon(Plus);
/**
 * One text for the button and the cutout, so that both carry the same label.
 */
const addDevices = localize('BUTTON')('Add Devices');

/** The button that adds devices, and the overlay that explains it once. */
export function DeviceFABGroup({ onAddManually }: { onAddManually: () => void }) {
  const navigation = useAppNavigation();
  const { overlayRight, overlayBottom, radius } = useCutoutPosition();
  // The starting value is not null, so the effect below holds back until storage has answered.
  // Null then means that nothing has been stored.
  const [stored, store] = useAsyncStorage(storageKeys.deviceFabOverlay, 'LOADING');
  const [width, setWidth] = useState<number>();
  // Undefined until the overlay first opens. Afterwards it stays mounted, with `open` false for
  // both `closed` and `pressed`.
  const [overlay, setOverlay] = useState<'open' | 'closed' | 'pressed'>();
  useDismissByBack(overlay === 'open', () => setOverlay('closed'));

  // Without a width the cutout has no size, and anything but null in storage means that it is too
  // early or that the overlay was shown. Returning the unsubscribe function removes the listener
  // when one of these values changes, so a stored mark also ends the listening. A failed write is
  // ignored and leaves the open overlay as it is.
  useEffect(() => {
    if (width === undefined || stored !== null) return;
    return navigation.addListener('focus', () => {
      setOverlay('open');
      store('SHOWN').catch(ignore);
    });
  }, [navigation, width, stored, store]);

  return (
    <>
      <RawFAB forceOpen={overlay === 'pressed'} onFabWidth={setWidth} onAddManually={onAddManually} />
      {overlay && (
        <Portal>
          <Overlay
            mounted
            open={overlay === 'open'}
            setOpen={() => setOverlay('closed')}
            setShown={() => void store('SHOWN').catch(ignore)}
            onPressCutout={() => setOverlay('pressed')}
            right={overlayRight}
            bottom={overlayBottom}
            radius={radius}
            cutoutWidth={width}
            cutoutLabel={addDevices}
            content={<OverlayContent />}
          />
        </Portal>
      )}
    </>
  );
}

interface RawFABProps {
  /**
   * The press lands on the overlay's cutout, not on the button beneath; this hands it on.
   */
  forceOpen: boolean;
  onFabWidth: (width: number) => void;
  onAddManually: () => void;
}

function RawFAB({ forceOpen, onFabWidth, onAddManually }: RawFABProps) {
  // A route without this parameter, or without any, counts as one that shows the tab bar.
  const { isTabBarShown = true }: { isTabBarShown?: boolean } = useRoute().params ?? {};
  const { primary, white, black } = useTheme().colors;
  return (
    <FABGroup
      label={addDevices}
      icon={<AddIcon fill={white} />}
      backgroundColor={primary}
      foregroundColor={white}
      isExtended
      isTabBarShown={isTabBarShown}
      forceOpen={forceOpen}
      onFabWidth={onFabWidth}
      actions={[
        {
          label: localize('TITLE')('Add Manually'),
          icon: () => <SearchAddManualIcon fill={black} />,
          onPress: onAddManually,
          style: { backgroundColor: white },
          labelStyle: { backgroundColor: white },
          labelTextColor: black,
        },
      ]}
    />
  );
}
