/*
 * Shows the state of 'Find My' as a coloured band with an icon and a text. The status picks an
 * entry of shown, which gives both the look for VerdictBand and the words that Announced renders
 * as a Headline. The texts are looked up once, when the module loads.
 */
import { localize } from '@/localization/localize';
import { Announced } from '@/ui/accessibility/Announced';
import type { IconProps } from '@/ui/icons/icon';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { Headline } from '@/ui/text/typography';
import { FMIPStatus } from '../../FMIPStatus';
import { failedLook, onVerdict, passedLook, VerdictBand } from '../../parts/verdictLooks';

const label = localize('LABEL');

/**
 * Takes the fill of an icon, so it can stand as the Icon of a look. It is hidden from screen
 * readers because the text beside it already says 'Checking...'.
 */
const Spinner = ({ fill }: IconProps) => (
  <BusyIndicator aria-hidden color={fill} style={{ width: 24, height: 24 }} />
);

const on = {
  text: label("'Find My' is on"),
  look: { Icon: failedLook.Icon, color: '#A85200', background: 'rgba(255,231,204,1)' },
};

const shown = {
  [FMIPStatus.on]: on,
  // Until a check says otherwise, it counts as on.
  [FMIPStatus.error]: on,
  [FMIPStatus.off]: { text: label("'Find My' is off"), look: passedLook },
  [FMIPStatus.checking]: {
    text: label('Checking...'),
    look: { Icon: Spinner, color: '#333333', background: 'rgba(211,211,211,1)' },
  },
};

export const FindMyIPhoneStatus = ({ status }: { status: FMIPStatus }) => (
  <VerdictBand look={shown[status].look}>
    <Announced as={Headline} style={onVerdict}>
      {shown[status].text}
    </Announced>
  </VerdictBand>
);
