import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Portal } from '../portal/Portal';
import { DraggableSheet } from './DraggableSheet';
import type { SnapPoint } from './restingHeight';

interface BottomSheetWrapperProps {
  isVisible: boolean;
  /** Called each time the sheet has closed, whatever closed it. */
  onDismiss?: () => void;
  /** The sheet opens at the second one. */
  snapPoints?: readonly SnapPoint[];
  enablePanDownToClose?: boolean;
  /** Names it as a dialog. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const defaultSnapPoints: SnapPoint[] = ['90%', '75%', '100%'];

/** A draggable sheet over the current screen, for forms and lists. */
export const BottomSheetWrapper = ({
  isVisible,
  onDismiss,
  snapPoints = defaultSnapPoints,
  enablePanDownToClose = true,
  label,
  style,
  containerStyle,
  children,
}: PropsWithChildren<BottomSheetWrapperProps>) => (
  <Portal>
    <DraggableSheet
      isOpen={isVisible}
      onClosed={onDismiss}
      snapPoints={snapPoints}
      startsAt={1}
      isClosable={enablePanDownToClose}
      label={label}
      style={style}
      contentStyle={containerStyle}
    >
      {children}
    </DraggableSheet>
  </Portal>
);
