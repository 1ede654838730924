/*
 * Draws the summary of an assessed device and keeps no state of its own: the result lists, the
 * busy flag and the handlers all arrive as props. Test results come first and the answers after
 * them, and each part can be followed by the button that repeats it. A single flag drives both the
 * spinner on the offer button and the overlay over the page. A second, smaller view takes the
 * place of the summary when there are no results to show.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import type { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { TextButton } from '@/ui/buttons/TextButton';
import { lineIcon } from '@/ui/icons/icon';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ResultCode } from '../../hardwareTests';
import { FlowBody } from '../../parts/FlowBody';
import { OutcomeMessage } from '../../parts/OutcomeMessage';
import { InterruptionPicture } from '../../parts/outcomePictures';
import { StepButton } from '../parts/stepParts';
import type { ResultLists } from './resultLists';
import { DeviceConditionView, TestResults } from './resultViews';

const label = localize('LABEL');
const button = localize('BUTTON');

const Retake = lineIcon(RotateCcw);
const Edit = lineIcon(Pencil);
/**
 * The colour comes from a hook, so each icon has to be a component that reads the theme while it
 * is drawn; a ready-made element at module level could not.
 */
const RetakeIcon = () => <Retake width={20} height={20} fill={useTheme().colors.primary} />;
const EditIcon = () => <Edit width={20} height={20} fill={useTheme().colors.primary} />;

interface PresenterProps extends ResultLists {
  deviceType: DeviceType;
  /**
   * The screen sets this for the offer only, so a retake or an edit in progress doesn't bring up
   * the overlay.
   */
  isRequestingOffer: boolean;
  onViewValue: () => void;
  onRetake: () => void;
  onEdit: () => void;
}

/**
 * TestResults draws nothing for an empty list, and the retake button hangs on the failed list in
 * the same way, so without failures both the heading and its button are gone.
 */
export const Presenter = ({
  passed,
  failed,
  answers,
  deviceType,
  isRequestingOffer,
  onViewValue,
  onRetake,
  onEdit,
}: PresenterProps) => (
  <FlowBody
    buttons={
      <StepButton
        testID="view-final-trade-in-button"
        title={button('View Final Trade-In Value')}
        isLoading={isRequestingOffer}
        onPress={onViewValue}
      />
    }
  >
    <TestResults tests={passed} code={ResultCode.PASSED} />
    <TestResults tests={failed} code={ResultCode.FAILED} />
    {failed.length > 0 && (
      <TextButton
        testID="retake-tests-button"
        text={label('Retake failed tests')}
        Icon={RetakeIcon}
        onPress={onRetake}
      />
    )}
    <DeviceConditionView answers={answers} deviceType={deviceType} />
    <TextButton
      testID="edit-device-condition-button"
      text={label('Edit device condition')}
      Icon={EditIcon}
      onPress={onEdit}
    />
    <LoadingOverlay visible={isRequestingOffer} />
  </FlowBody>
);

/**
 * There is nothing to retake or edit here, so starting again is the one action offered.
 */
export const AssessmentLost = ({ onStartAgain }: { onStartAgain: () => void }) => (
  <FlowBody buttons={<StepButton title={button('Start Again')} onPress={onStartAgain} />}>
    <OutcomeMessage
      picture={<InterruptionPicture />}
      title={localize('TITLE')('Please complete the assessment again')}
      text={label("We couldn't find the results of your assessment. It only takes a few minutes.")}
    />
  </FlowBody>
);
