import { Animated, StyleSheet } from 'react-native';
import { useReveal } from '@/ui/modal/useReveal';
import { bounceIn } from '../kit/bounceIn';
import { SaveSelectionsButton } from '../parts/SaveSelectionsButton';

interface ReviewButtonProps {
  isUp: boolean;
  /** Where it stands while it is up. */
  bottom: number;
  onPress: () => void;
  onHeight: (height: number) => void;
}

const sinking = { duration: 250, useNativeDriver: false };

/** Comes up from behind the bottom bar. */
export function ReviewButton({ isUp, bottom, onPress, onHeight }: ReviewButtonProps) {
  const { progress, isDrawn } = useReveal(isUp, isUp ? bounceIn : sinking);
  if (!isDrawn) return null;
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[
        styles.area,
        { bottom: progress.interpolate({ inputRange: [0, 1], outputRange: [-10, bottom] }) },
      ]}
    >
      <SaveSelectionsButton title="Continue to review" onPress={onPress} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ area: { position: 'absolute', left: 24, right: 24 } });
