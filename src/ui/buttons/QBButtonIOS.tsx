/*
 * Draws a pill-shaped button whose fill, border and label colours are picked together as one set.
 * One of two functions supplies the set, depending on `disabled`, from the button's type and the
 * theme. The outer touchable takes the presses and the side margin, and the view inside it is the
 * visible pill.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '../accessibility/Touchable';
import { isDarkThemeEnable } from '../theme/isDarkThemeEnable';
import { useTheme } from '../theme/ThemeProvider';
import type { ThemeRecord } from '../theme/themes';
import type { QBButtonProps } from './QBButton';

export function QBButtonIOS({
  title,
  onPress,
  type = 'dark',
  icon,
  style,
  testID,
  disabled = false,
}: QBButtonProps) {
  const theme = useTheme();
  const { fill, border, label } = disabled ? disabledColors(type, theme) : enabledColors(type, theme);
  // The caller's `style` is laid on both layers, and the margin outside and the colours on the
  // pill come after it and win. An icon is drawn only if it is an element; a name is passed over.
  return (
    <Touchable onPress={onPress} testID={testID} disabled={disabled} style={[style, styles.margin]}>
      <View style={[styles.pill, style, { backgroundColor: fill, borderColor: border }]}>
        {typeof icon === 'object' && icon}
        <Text style={[theme.textStyles.body, styles.label, { color: label }]}>{title}</Text>
      </View>
    </Touchable>
  );
}

type Type = NonNullable<QBButtonProps['type']>;

/**
 * Builds all the rows and takes one, so a new type needs a row here. The dark scheme matters only
 * to 'dark', whose label lies on the primary colour.
 */
function enabledColors(type: Type, { colors }: ThemeRecord) {
  const { white, black, primary } = colors;
  return {
    light: { fill: white, border: white, label: primary },
    dark: { fill: primary, border: primary, label: isDarkThemeEnable() ? black : white },
    'light-secondary': { fill: 'transparent', border: white, label: white },
    'dark-secondary': { fill: 'transparent', border: primary, label: primary },
  }[type];
}

/**
 * Both filled types fade to one grey pill, and the outlined ones stay transparent with a grey
 * border and label.
 */
function disabledColors(type: Type, { colors }: ThemeRecord) {
  const grey = colors.disabledGrey;
  return type === 'light' || type === 'dark'
    ? { fill: grey, border: grey, label: '#9b9b9b' }
    : { fill: 'transparent', border: grey, label: grey };
}

const styles = StyleSheet.create({
  margin: { marginHorizontal: 32 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 58,
    borderRadius: 50,
    marginVertical: 12,
    borderWidth: 2,
  },
  label: { fontWeight: 'bold', paddingHorizontal: 24 },
});
