/*
 * Draws a search field with a magnifying glass, a clear button while there is text, and on demand
 * a back arrow that slides in beside it. The text belongs to the caller: `searchTerm` goes in,
 * changes come out through `onTextChanged`, and the field shows them once the caller passes the
 * new text back. Only the slide of the arrow is kept here, in `useBackArrowSlide`, whose two
 * widths share the row between the arrow and the bar.
 */
import { Animated, Easing, type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { BackArrow } from '../buttons/BackArrow';
import { CloseButton } from '../buttons/CloseButton';
import { MagnifyingGlass } from '../icons/MagnifyingGlass';
import { useMovingValue } from '../motion/animatedValue';
import { useTheme } from '../theme/ThemeProvider';
import { cursorColors } from './field/cursorColors';

interface SearchBarProps {
  /**
   * An empty string takes the clear button away.
   */
  searchTerm: string;
  /**
   * Serves as the placeholder and as the name that a screen reader gives the field. Without it, or
   * with an empty one, that name is the localized "Search".
   */
  searchPrompt?: string;
  showBack?: boolean;
  autoFocus?: boolean;
  /** Only a look: the field still takes input. */
  disabled?: boolean;
  /** The field takes neither input nor focus: the bar is the face of a button. */
  isOnlyShown?: boolean;
  onBackPressed?: () => void;
  /**
   * The bar does not empty itself: the caller has to set `searchTerm` to an empty string.
   * `onTextChanged` is not called by this press.
   */
  onClearPressed?: () => void;
  onTextChanged?: (text: string) => void;
  /**
   * Gets the `searchTerm` of the latest rendering, not the text of the submit event, so a caller
   * that holds back changes is handed its own older text.
   */
  onSearchKeyTapped?: (searchTerm: string) => void;
  style?: StyleProp<ViewStyle>;
}

export function SearchBar({
  searchTerm,
  searchPrompt,
  showBack = false,
  autoFocus,
  disabled = false,
  isOnlyShown = false,
  onBackPressed,
  onClearPressed,
  onTextChanged,
  onSearchKeyTapped,
  style,
}: SearchBarProps) {
  const { colors, textStyles } = useTheme();
  // The arrow is mounted only while `showBack` is true, but the hook runs on every rendering, as
  // hooks must, and so the bar's width has a value either way.
  const { arrowWidth, barWidth } = useBackArrowSlide(showBack);
  return (
    <View style={[styles.row, style]}>
      {showBack && (
        <Animated.View style={[styles.arrow, { width: arrowWidth }]}>
          <BackArrow
            fill={colors.searchBarBackButtonColor}
            onPress={onBackPressed}
            style={styles.backArrow}
          />
        </Animated.View>
      )}
      <Animated.View style={{ width: barWidth }}>
        <View
          style={[
            styles.bar,
            {
              borderColor: disabled
                ? colors.searchBarDisableOutlineColor
                : colors.searchBarEnableOutlineColor,
              backgroundColor: disabled ? colors.disabledGrey : colors.searchBarColor,
            },
          ]}
        >
          <View style={[styles.icon, disabled && styles.disabled]}>
            <MagnifyingGlass fill={colors.searchBarIconColor} />
          </View>
          <TextInput
            accessibilityLabel={searchPrompt || localize('LABEL')('Search')}
            autoFocus={autoFocus}
            {...(isOnlyShown && { readOnly: true, tabIndex: -1 })}
            value={searchTerm}
            placeholder={searchPrompt}
            placeholderTextColor={colors.placeholderTextColor}
            {...cursorColors(colors.textInputCursorColor)}
            returnKeyType="search"
            onChangeText={onTextChanged}
            onSubmitEditing={() => onSearchKeyTapped?.(searchTerm)}
            style={[
              textStyles.body,
              styles.field,
              { color: colors.defaultTextColor },
              disabled && styles.disabled,
            ]}
          />
          {searchTerm !== '' && (
            <CloseButton
              fill={colors.searchBarClearButtonColor}
              onPress={onClearPressed}
              style={styles.icon}
            />
          )}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * Widths are layout, which the native driver does not animate, so it has to stay off here. The
 * easing starts slowly: at half the time it has covered 0.5 to the fourth power, about 6% of the
 * way.
 */
const slide = { duration: 500, easing: Easing.in(Easing.poly(4)), useNativeDriver: false };

/** The bar makes room for the arrow, and takes it back. */
function useBackArrowSlide(showBack: boolean) {
  const percent = showBack ? 100 : 0;
  // The target is passed twice, so a bar that first appears with its arrow is given 100 in both
  // places.
  const progress = useMovingValue(percent, percent, slide);

  // Turns the one progress value into a width in percent. Clamping keeps the width within its two
  // ends even if the progress overshoots.
  const width = (outputRange: string[]) =>
    progress.interpolate({ inputRange: [0, 100], outputRange, extrapolate: 'clamp' });
  // The two widths add up to 100% at every point: with the progress at 50, the arrow has 5% and
  // the bar 95%. Change both ranges together, or the row overflows or leaves a gap.
  return { arrowWidth: width(['0%', '10%']), barWidth: width(['100%', '90%']) };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  arrow: { overflow: 'hidden' },
  backArrow: { marginRight: 4 },
  bar: {
    width: '100%',
    height: 49,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 13,
  },
  icon: { marginHorizontal: 8 },
  field: {
    flex: 1,
    // A browser's field would keep its own width, and push the clear button out of a narrow bar.
    minWidth: 0,
    height: '100%',
    paddingVertical: isIOS ? 2 : 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  disabled: { opacity: 0.48 },
});
