/*
 * Shows a value in a field that opens a `DropDownList` when pressed. A pick travels from the list
 * to `pick`, which tells the caller, remembers the entry and closes the list. What the field shows
 * is the caller's `prefilledValue` if there is one, else the remembered choice, else the hint.
 * When the list closes or loading ends, accessibility focus goes back to the field.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useEffect, useRef, useState } from 'react';
import {
  type DimensionValue,
  type HostInstance,
  PixelRatio,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { setAccessibilityFocus } from '../../accessibility/setAccessibilityFocus';
import { Touchable } from '../../accessibility/Touchable';
import { unread } from '../../accessibility/unread';
import { lineIcon } from '../../icons/icon';
import { Body, SubheadEmphasized } from '../../text/typography';
import { useTheme } from '../../theme/ThemeProvider';
import { DropDownList } from './DropDownList';

const Chevron = lineIcon(ChevronDown);

interface DropDownFieldProps {
  title?: string;
  /** Stands in the field while it has no value. */
  hint?: string;
  /** Shown whatever the user picks, until the caller changes it. */
  prefilledValue?: string;
  /**
   * Called on every pick, even when the entry is the one already chosen or when `prefilledValue`
   * hides it.
   */
  onValueChange: (entry: string) => void;
  /**
   * Each entry is both the text shown and the value reported, and has to be unique, since the list
   * uses it as its key.
   */
  menuList?: readonly string[];
  /** Forgets what the user picked when it turns true. */
  reset?: boolean;
  disabled?: boolean;
  /** Null when the caller loads nothing for this field. */
  isLoading?: boolean | null;
  /** Tells the screen reader that it is a field to choose in, not only a button. */
  accessible?: boolean;
  dynamicContainerWidth?: DimensionValue;
  dynamicFieldWidth?: DimensionValue;
  noTitle?: boolean;
  customStyle?: StyleProp<ViewStyle>;
}

/** A field whose value the user picks from a list. */
export function DropDownField({
  title,
  hint,
  prefilledValue,
  onValueChange,
  menuList = [],
  reset = false,
  disabled = false,
  isLoading,
  accessible = false,
  dynamicContainerWidth = '100%',
  dynamicFieldWidth = '90%',
  noTitle = false,
  customStyle,
}: DropDownFieldProps) {
  const { colors } = useTheme();
  const [expanded, setExpanded] = useState(false);
  const [choice, setChoice] = useState<string>();
  // Holds `reset` as it was at the last rendering, so that a change can be noticed.
  const [wasReset, setWasReset] = useState(reset);
  const field = useRef<HostInstance>(null);

  // Sets state during rendering, which React allows for a component's own state and answers by
  // rendering again at once, before the old choice is displayed. Storing the new `reset` is what
  // ends the loop. Only the turn to true clears the choice: while `reset` stays true the user can
  // pick again, and a second clearing needs it to go false first.
  if (reset !== wasReset) {
    setWasReset(reset);
    if (reset) setChoice(undefined);
  }

  // Keeps the effect below from pulling the focus to the field when the screen first appears.
  const isFirstDrawing = useRef(true);
  useEffect(() => {
    // An `isLoading` that is undefined counts as not loading, so closing the list still brings the
    // focus back. Null turns this off altogether, for closing the list too.
    if (isFirstDrawing.current) isFirstDrawing.current = false;
    else if (isLoading !== null && !isLoading && !expanded) setAccessibilityFocus(field, 250);
  }, [isLoading, expanded]);

  const pick = (entry: string) => {
    onValueChange(entry);
    setChoice(entry);
    setExpanded(false);
  };

  // Only null or undefined lets the choice through. With 'Orbelin' prefilled, a pick of 'Nortelia'
  // is stored but stays hidden until the caller drops its value.
  const value = prefilledValue ?? choice;
  // Joins whatever is there: the title "Brand" with the hint "Choose one" and no value gives
  // "Brand Choose one", and after a pick the value takes the hint's place. Without a title there
  // is no description.
  const description = title && [title, value ?? hint].filter(Boolean).join(' ');
  const chevronSize = prefilledValue ? 22 : 24;
  return (
    <View style={[styles.frame, { width: dynamicContainerWidth }, !noTitle && styles.titled]}>
      {!noTitle && <SubheadEmphasized {...unread}>{title}</SubheadEmphasized>}
      <Touchable
        ref={field}
        accessibilityRole={accessible ? 'combobox' : 'button'}
        accessibilityLabel={accessible ? title : undefined}
        accessibilityHint={description}
        aria-expanded={disabled ? undefined : expanded}
        disabled={disabled}
        onPress={() => setExpanded(true)}
        style={[
          styles.field,
          !noTitle && styles.belowTitle,
          {
            borderColor: colors.disabledBorderColor,
            backgroundColor: disabled ? colors.emailCardBgColor : colors.cardBackgroundColor,
          },
          customStyle,
        ]}
      >
        <Body
          numberOfLines={1}
          style={{
            width: dynamicFieldWidth,
            color: value ? colors.defaultTextColor : colors.dropdownPlaceholder,
          }}
        >
          {value ?? hint}
        </Body>
        {(!prefilledValue || noTitle) && (
          <Chevron width={chevronSize} height={chevronSize} fill={colors.chevronColor} />
        )}
      </Touchable>
      <DropDownList isOpen={expanded} entries={menuList} onPick={pick} />
    </View>
  );
}

/**
 * The font scale is read once, when the module loads. At a scale of 1.5 the least width is 102.
 */
const styles = StyleSheet.create({
  // Room for two letters and the chevron.
  frame: { minWidth: 68 * PixelRatio.getFontScale() },
  titled: { marginVertical: 16 },
  belowTitle: { marginTop: 8 },
  field: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
});
