/*
 * Draws the approval: the good news above, and below it a card on how to finish the upgrade and
 * one that leads to a store. The expiry arrives as finished text, and useSplash supplies the
 * animated styles, so this code neither reads the clock nor navigates.
 */
import LocateOff from 'lucide-react-native/icons/locate-off';
import Store from 'lucide-react-native/icons/store';
import { Animated, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { lineIcon } from '@/ui/icons/icon';
import { Subhead } from '@/ui/text/typography';
import { FlowBody } from '../../parts/FlowBody';
import { IconRow } from '../../parts/IconRow';
import { OutcomeMessage } from '../../parts/OutcomeMessage';
import { ApprovalPicture } from '../../parts/outcomePictures';
import { InfoBox } from '../InfoBox';
import { LocationCardComponent } from './LocationCardComponent';
import { useSplash } from './useSplash';

const label = localize('LABEL');
/**
 * Made once at module level, so the icon keeps its component identity and isn't remounted on every
 * render.
 */
const FindMyOffIcon = lineIcon(LocateOff);
const StoreIcon = lineIcon(Store);

interface PresenterProps {
  expiryDateAndTime: string;
  showSplash: boolean;
}

export function CongratulationsPresenter({ expiryDateAndTime, showSplash }: PresenterProps) {
  // The view styled with lower sits inside the one styled with whole, so the shifts add up and the
  // opacities multiply. With whole at 16 and lower at 50, the cards stand 66 below their place.
  const { whole, lower } = useSplash(showSplash);
  return (
    <FlowBody style={styles.screen}>
      <Animated.View testID="approval" style={[styles.column, whole]}>
        <CongratulationsComponent />
        <Animated.View style={[styles.column, lower]}>
          <ExpiryCardComponent expiryDateAndTime={expiryDateAndTime} />
          <LocationCardComponent />
        </Animated.View>
      </Animated.View>
    </FlowBody>
  );
}

const CongratulationsComponent = () => (
  <OutcomeMessage
    picture={<ApprovalPicture />}
    title={label('Congratulations, your phone is approved for an upgrade!')}
  />
);

/**
 * The row about Find My Device appears on Android alone, because there ResultScreen comes straight
 * here, while other platforms pass the Find My check first.
 */
const ExpiryCardComponent = ({ expiryDateAndTime }: { expiryDateAndTime: string }) => (
  <InfoBox title={localize('TITLE')('Finish your upgrade')}>
    {isAndroid && (
      <IconRow Icon={FindMyOffIcon}>{label("Turn off Find My Device in your phone's settings")}</IconRow>
    )}
    <IconRow Icon={StoreIcon}>
      {label('Bring your phone to your nearest YELTO store before this approval expires on ')}
      <Subhead>{expiryDateAndTime}</Subhead>
    </IconRow>
  </InfoBox>
);

const styles = StyleSheet.create({ screen: { backgroundColor: 'white' }, column: { gap: 16 } });
