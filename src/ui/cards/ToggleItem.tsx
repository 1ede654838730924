/*
 * Draws a setting as a row with a title, a text, an optional link and a checkbox. It holds no
 * state: a press reports the wanted value, and the tick changes only when the caller passes a new
 * `isEnabled`. The row and the checkbox report to the same callback.
 */
import { Text, View } from 'react-native';
import { Checkbox } from '../selection/Checkbox';
import { ControlRow } from '../selection/ControlRow';
import { InlineLink } from '../text/InlineLink';
import { Separator } from '../text/Separator';
import { Body1, Headline } from '../text/typography';
import { styled, theme } from '../theme/styled';

interface ToggleItemProps {
  title: string;
  subTitle: string;
  isEnabled: boolean;
  /**
   * Gets the value asked for, not the present one: a press on the row while `isEnabled` is true
   * sends false.
   */
  onValueChange: (isEnabled: boolean) => void;
  hyperlinkText?: string;
  /**
   * Used only when `hyperlinkText` isn't empty, as there is no link without it.
   */
  onHyperlinkTextClick?: () => void;
}

export const ToggleItem = ({
  title,
  subTitle,
  isEnabled,
  onValueChange,
  hyperlinkText,
  onHyperlinkTextClick,
}: ToggleItemProps) => (
  <Column>
    <Row onPress={() => onValueChange(!isEnabled)}>
      <Texts>
        <Name>{title}</Name>
        <Paragraph>
          {subTitle.concat(' ')}
          {!!hyperlinkText && (
            <InlineLink onPress={onHyperlinkTextClick}>
              <Hyperlink>{hyperlinkText}</Hyperlink>
            </InlineLink>
          )}
        </Paragraph>
      </Texts>
      <CheckboxArea>
        <Checkbox isSelected={isEnabled} onValueChange={onValueChange} accessibilityLabel={title} />
      </CheckboxArea>
    </Row>
    <Separator intentLeft />
  </Column>
);

const Column = styled(View, { width: '100%' });
const Row = styled(ControlRow, { marginHorizontal: 16 });
/**
 * Leaves the checkbox its own width and wraps long texts before it.
 */
const Texts = styled(View, { flex: 1 });
const Name = styled(Headline, {
  textAlign: 'left',
  marginTop: 16,
  color: theme.colors.defaultTextColor,
});
const Paragraph = styled(Body1, { paddingTop: 8, paddingBottom: 12 });
const Hyperlink = styled(Text, [theme.textStyles.caption1, { color: theme.colors.primary }]);
const CheckboxArea = styled(View, { marginLeft: 16, justifyContent: 'center' });
