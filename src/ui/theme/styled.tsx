import { type ComponentProps, type ComponentType, createElement, type FunctionComponent } from 'react';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ColorToken } from './colorTokens';
import { useTheme } from './ThemeProvider';
import type { textStyles } from './textStyles';
import { DefaultTheme, type PixelLength, type ThemeRecord } from './themes';

/** Reads one value of the theme in force; it stands in a `styled` template where the value goes. */
export type ThemeAccessor<Value> = (props: { theme?: Partial<ThemeRecord> }) => Value;

interface ThemeAccessors {
  colors: Record<ColorToken, ThemeAccessor<string>>;
  styles: { borderRadius: ThemeAccessor<PixelLength> };
  textStyles: { [Name in keyof typeof textStyles]: ThemeAccessor<(typeof textStyles)[Name]> };
  isDarkThemeEnable: object;
  fontFamily: object;
}

const accessorsOf = (group: keyof ThemeRecord, values: object) =>
  Object.fromEntries(
    Object.keys(values).map((key): [string, ThemeAccessor<unknown>] => [
      key,
      (props) => ((props.theme?.[group] || DefaultTheme[group]) as Record<string, unknown>)[key],
    ]),
  );

export const theme = Object.fromEntries(
  Object.entries(DefaultTheme).map(([group, values]) => [
    group,
    typeof values === 'object' ? accessorsOf(group as keyof ThemeRecord, values) : {},
  ]),
) as unknown as ThemeAccessors;

type StyleOf<Props> = Props extends { style?: infer Style }
  ? { fontSize: number } extends Style
    ? TextStyle
    : { resizeMode: 'cover' } extends Style
      ? ImageStyle
      : ViewStyle
  : never;

type Template<Style> = {
  [Name in keyof Style]?: Style[Name] | PixelLength | ThemeAccessor<Style[Name] | PixelLength>;
};

type Templates<Style> =
  | Template<Style>
  | ThemeAccessor<Template<Style>>
  | readonly (Template<Style> | ThemeAccessor<Template<Style>>)[];

/**
 * A component with a style of its own, under the style that its caller gives.
 *
 * `template` is worked out once for each theme; `vary` at every render, from the component's properties:
 * `styled(View, { borderRadius: theme.styles.borderRadius }, ({ height }: { height: number }) => ({ height }))`
 */
// biome-ignore lint/suspicious/noExplicitAny: any component that takes a style can be styled
export function styled<Component extends ComponentType<any>, Extra extends object = object>(
  Component: Component,
  template: Templates<StyleOf<ComponentProps<Component>>>,
  vary?: (props: Extra & { theme: ThemeRecord }) => Template<StyleOf<ComponentProps<Component>>>,
): FunctionComponent<ComponentProps<Component> & Extra> {
  const styleByTheme = new WeakMap<ThemeRecord, object>();

  const Styled = (props: ComponentProps<Component> & Extra) => {
    const theme = useTheme();
    let style = styleByTheme.get(theme);
    if (!style) {
      style = StyleSheet.create({ style: resolve(template, { theme }) }).style;
      styleByTheme.set(theme, style);
    }
    const varied = vary && resolve(vary({ ...props, theme }), { ...props, theme });
    return createElement(Component, {
      ...props,
      style: varied || props.style ? [style, varied, props.style] : style,
    });
  };
  Styled.displayName = `styled(${Component.displayName ?? Component.name})`;
  return Styled;
}

type Props = { theme: ThemeRecord };

function resolve(template: unknown, props: Props): object {
  if (Array.isArray(template)) return Object.assign({}, ...template.map((part) => resolve(part, props)));
  const values = settle(template, props) as object;
  return Object.fromEntries(Object.entries(values).map(([name, value]) => [name, settle(value, props)]));
}

/** Accessors may return accessors; React Native knows lengths as numbers only. */
function settle(value: unknown, props: Props): unknown {
  if (typeof value === 'function') return settle(value(props), props);
  return typeof value === 'string' && /^-?[\d.]+px$/.test(value) ? Number.parseFloat(value) : value;
}
