/*
 * A call-out that acts as a button and reports its own `type`, so that one handler can serve the
 * different set-up steps.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CallOut } from '../parts/ToolCard';

/**
 * RunBackUp goes with a first backup, BackgroundPhotoBackUp with the iOS section and WhenToBackUp
 * with the Android schedule.
 */
export enum DynamicCardHelperBtnType {
  RunBackUp = 0,
  BackgroundPhotoBackUp = 1,
  WhenToBackUp = 2,
}

export interface HelperButtonProps {
  onbackUpHelperBtnClick: (button: DynamicCardHelperBtnType) => void;
}

/** Leads to what the backup still lacks. */
export function HelperButton({
  text,
  type,
  onbackUpHelperBtnClick,
}: HelperButtonProps & { text: string; type: DynamicCardHelperBtnType }) {
  const { colors } = useTheme();
  return (
    <Touchable onPress={() => onbackUpHelperBtnClick(type)} style={styles.button}>
      <CallOut text={text} color={colors.primary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', maxWidth: '100%' } });
