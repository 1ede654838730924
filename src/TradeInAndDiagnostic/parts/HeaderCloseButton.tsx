/*
 * A white close button with a left margin; the caller decides what a press does.
 */
import { CloseButton } from '@/ui/buttons/CloseButton';

export const HeaderCloseButton = ({ onPress }: { onPress: () => void }) => (
  <CloseButton
    testID="carrier-support-modal-dismiss-button"
    fill="white"
    style={{ marginLeft: 20 }}
    onPress={onPress}
  />
);
