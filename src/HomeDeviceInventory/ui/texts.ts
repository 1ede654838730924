import { Text } from 'react-native';
import { styled, theme } from '@/ui/theme/styled';

const color = theme.colors.textNeutral;

export const TitleText = styled(Text, { fontSize: 22, color });
export const TitleTextBold = styled(TitleText, { fontWeight: 'bold' });
export const BodyText = styled(Text, { fontSize: 15, color });
export const BodyTextBold = styled(BodyText, { fontWeight: 'bold' });
export const BodyTextPrimary = styled(BodyText, { color: theme.colors.primary });
export const Heading1Text = styled(Text, { fontSize: 17, color });
export const Heading2Text = styled(Text, { fontSize: 16, color });

/** Sheets turn dark with the app; the pages don't. */
export const SheetText = styled(Text, { fontSize: 16, lineHeight: 24, color: theme.colors.defaultTextColor });
export const SheetHeading = styled(SheetText, { fontSize: 20, fontWeight: '500' });
export const SheetLink = styled(SheetText, { fontWeight: '600', color: theme.colors.linkTextColor });
