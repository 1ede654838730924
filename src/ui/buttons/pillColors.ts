/*
 * Turns the look of a pill button and the theme's colours into one fill, border and label. It
 * keeps no state, and `disabled` is settled before anything else.
 */
import type { ColorTokens } from '../theme/colorTokens';

export interface PillLook {
  secondary?: boolean;
  disabled?: boolean;
  submitType?: boolean;
  /** The fill of a filled button; the border and the label of an outlined one. */
  contextualBackgroundColor: string;
  contextualFontColor: string;
  /**
   * Wins over both label colours, but only while the button is enabled.
   */
  overrideActiveFontColor?: string;
  /**
   * Wins in both states, so a disabled button keeps this border.
   */
  overrideBorderColor?: string;
}

export function pillColors(look: PillLook, colors: ColorTokens) {
  const { secondary, contextualBackgroundColor: main, overrideBorderColor } = look;
  if (look.disabled) {
    // For example, an outlined disabled submit button is filled with `disabledSubmitButton`, but
    // its label is `disabledGrey`.
    const faded = look.submitType ? colors.disabledSubmitButton : colors.disabledGrey;
    return {
      fill: secondary && !look.submitType ? 'transparent' : faded,
      border: overrideBorderColor ?? faded,
      label: secondary ? colors.disabledGrey : colors.disableButtonTextColor,
    };
  }
  return {
    fill: secondary ? 'transparent' : main,
    border: overrideBorderColor ?? main,
    label: look.overrideActiveFontColor ?? (secondary ? main : look.contextualFontColor),
  };
}
