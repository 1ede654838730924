/*
 * Draws a centred page body with an icon, a heading, a description, up to two buttons and a
 * closing line. It keeps no state: the texts decide which parts appear, and the presses go to the
 * caller's handlers. A caller puts the result of `useUserActionBody` on the surrounding container,
 * so that the body can fill its height and the background matches.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ignore } from '@/services/helpers/ignore';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body, Caption1, Title } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { SetupIcon } from './SetupIcons';

interface UserActionItemProps {
  tagLine: string;
  description: string;
  icon: SetupIcon;
  /** Without its text a button isn't shown. */
  enableButtonText?: string;
  skipButtonText?: string;
  /**
   * Hides the skip button even when it has a text.
   */
  hideSkipBtn?: boolean;
  stepsDescription?: string;
  /**
   * Both handlers fall back to a function that does nothing, so a button that has a text but no
   * handler is still drawn. They are called without the press event.
   */
  onEnablePress?: () => void;
  onSkip?: () => void;
}

/** For the `contentContainerStyle` of the `Container` around it. */
export const useUserActionBody = () => ({
  flexGrow: 1,
  backgroundColor: useTheme().colors.defaultBackgroundColor,
});

/** A screen's whole body: one thing that the user may do, or skip. */
export function UserActionItem({
  icon,
  onEnablePress = ignore,
  onSkip = ignore,
  ...item
}: UserActionItemProps) {
  // The optional parts below are tested with a double negation, because an empty string would
  // otherwise be rendered itself, and React Native refuses a bare string outside a text element.
  const { colors } = useTheme();
  return (
    <View style={[styles.body, { backgroundColor: colors.defaultBackgroundColor }]}>
      <View aria-hidden style={styles.icon}>
        <Svg width={icon.width} height={icon.height} viewBox={`0 0 ${icon.pathWidth} ${icon.pathHeight}`}>
          {icon.paths.map((path) => (
            <Path key={path} d={path} fill={colors.primary} fillRule="evenodd" />
          ))}
        </Svg>
      </View>
      <Title accessibilityRole="header" style={styles.text}>
        {item.tagLine}
      </Title>
      <Body style={[styles.text, styles.description]}>{item.description}</Body>
      {!!item.enableButtonText && (
        <DarkButton title={item.enableButtonText} onPress={() => onEnablePress()} />
      )}
      {!!item.skipButtonText && !item.hideSkipBtn && (
        <DarkButton secondary title={item.skipButtonText} onPress={() => onSkip()} style={styles.second} />
      )}
      {!!item.stepsDescription && <Caption1 style={styles.text}>{item.stepsDescription}</Caption1>}
    </View>
  );
}

/**
 * `flexGrow` with centring puts short content in the middle, while longer content can grow past
 * the screen and scroll with its container.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 32, paddingTop: 32 },
  icon: { alignSelf: 'center', marginBottom: 28 },
  text: { textAlign: 'center' },
  description: { marginTop: 16, marginBottom: 24 },
  second: { marginTop: 0 },
});
