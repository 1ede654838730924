/*
 * Draws pill-shaped buttons. The exported ones choose a pair of colours and hand it to one inner
 * button, where `pillColors` settles fill, border and label from the pair and the caller's own
 * wishes. The light ones ask the theme first and become dark buttons where light ones don't suit
 * it. While loading, the inner button shows a spinner in place of its title and takes no presses.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { Touchable, type TouchableProps } from '../accessibility/Touchable';
import { useAnnouncement } from '../accessibility/useAnnouncement';
import type { IconComponent } from '../icons/icon';
import { BusyIndicator } from '../loading/BusyIndicator';
import { Subhead } from '../text/typography';
import { isDarkThemeEnable } from '../theme/isDarkThemeEnable';
import { useTheme } from '../theme/ThemeProvider';
import type { ThemeRecord } from '../theme/themes';
import { type PillLook, pillColors } from './pillColors';

const loading = localize('LABEL')('Loading');

/**
 * Leaves out the two contextual colours because the exported buttons set them; the rest of
 * `PillLook` is open to callers.
 */
interface PillButtonProps
  extends Omit<PillLook, 'contextualBackgroundColor' | 'contextualFontColor'>,
    Pick<TouchableProps, 'testID' | 'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole'> {
  title: string;
  onPress: () => void;
  /** Can't change the fill and the border colour. */
  style?: StyleProp<ViewStyle>;
  /**
   * Also disables the button, so a second press can't start the same work again.
   */
  isLoading?: boolean;
  Icon?: IconComponent;
}

/**
 * The colours stand after the spread, so nothing in `props` can replace them.
 */
export function DarkButton(props: PillButtonProps) {
  const { colors } = useTheme();
  return (
    <InternalButton
      {...props}
      contextualBackgroundColor={colors.primary}
      contextualFontColor={colors.buttonTextColor}
    />
  );
}

/** For coloured backgrounds. */
export function LightButton(props: PillButtonProps) {
  const theme = useTheme();
  if (needsDarkButtons(theme)) return <DarkButton {...props} />;
  return (
    <InternalButton
      {...props}
      contextualBackgroundColor={theme.colors.white}
      contextualFontColor={theme.colors.primary}
    />
  );
}

export function LightBorderedButton(props: PillButtonProps) {
  const theme = useTheme();
  // Asked here as well as in `LightButton`, because the dark button is to be drawn without the
  // border colour added below.
  if (needsDarkButtons(theme)) return <DarkButton {...props} />;
  return <LightButton {...props} overrideBorderColor={theme.colors.primary} />;
}

/**
 * Either condition is enough by itself.
 */
const needsDarkButtons = ({ colors }: ThemeRecord) =>
  colors.barStyle === 'dark-content' || isDarkThemeEnable();

/**
 * Props not named here end up in `look` and go to `pillColors`, so a new prop meant for the view
 * has to be named.
 */
function InternalButton({
  title,
  onPress,
  style,
  isLoading = false,
  Icon,
  testID,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole,
  ...look
}: PillButtonProps & PillLook) {
  const { colors } = useTheme();
  const { fill, border, label } = pillColors(look, colors);

  // Going back to `undefined` says nothing, but makes the next loading a change, which is then
  // announced again.
  useAnnouncement(isLoading ? loading : undefined);

  // The spinner is hidden from the screen reader, so while loading the title steps in as the
  // label. Fill and border colour come last in the style and win over the caller's. Where the
  // border is dropped, a padding of 2 replaces its width of 2, and the pill keeps its size.
  return (
    <Touchable
      testID={testID}
      accessibilityLabel={accessibilityLabel ?? (isLoading ? title : undefined)}
      accessibilityHint={accessibilityHint}
      accessibilityRole={accessibilityRole}
      aria-busy={isLoading}
      disabled={look.disabled || isLoading}
      onPress={onPress}
      style={[
        styles.pill,
        border === fill && styles.plain,
        style,
        { backgroundColor: fill, borderColor: border },
      ]}
    >
      <View style={styles.content}>
        {Icon && <Icon width={24} height={24} fill={label} style={styles.icon} />}
        {isLoading ? (
          <BusyIndicator
            aria-hidden
            color={fill === colors.primary ? colors.buttonLoadingIndicator : label}
          />
        ) : (
          <Subhead style={[styles.label, { color: label }]}>{title}</Subhead>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: '100%',
    borderRadius: 50,
    marginVertical: 12,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // A border of the same colour would show as a ring where that colour is translucent.
  plain: { borderWidth: 0, padding: 2 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: isIOS ? 16 : 10,
    paddingHorizontal: 24,
  },
  icon: { marginRight: 8 },
  label: { textAlign: 'center' },
});
