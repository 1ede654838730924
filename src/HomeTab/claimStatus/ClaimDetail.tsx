/*
 * Lays out the detail page of a claim from ready-made view props. The rows come from
 * mapListItemText, which has already dropped what isn't known, and ClaimDetailListItem draws each
 * of them. A row's key decides whether it gets the call icon and the call action.
 */
import Phone from 'lucide-react-native/icons/phone';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { lineIcon } from '@/ui/icons/icon';
import { FlatListDivider } from '@/ui/text/FlatListDivider';
import { Body1, Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ClaimDetailListItem } from './ClaimDetailListItem';
import { type ClaimDetailItem, mapListItemText } from './claimDetailItems';
import type { ClaimViewProps } from './claimViewProps';

const CallIcon = lineIcon(Phone);

// Only the provider's number leads anywhere.
const mapIcon = (key: ClaimDetailItem['key'], fill: string) =>
  key === 'provider-phone' && <CallIcon fill={fill} />;
/**
 * makeViewProps derives the action and the formatted number from the same parsed phone, so the row
 * and its action come and go together. Undefined for the other keys makes the list item a plain
 * view.
 */
const mapOnPress = (key: ClaimDetailItem['key'], { callProviderAction }: ClaimViewProps) =>
  key === 'provider-phone' ? callProviderAction : undefined;

/**
 * The props are kept whole as claim, because both the row list and mapOnPress need them.
 */
export function ClaimDetail(claim: ClaimViewProps) {
  const { primary } = useTheme().colors;
  // The !! turns an empty message into false; a bare empty string would be a text outside a Text
  // component, which React Native doesn't allow. Dividers come before every row but the first, so
  // none is left at either end whichever rows are missing.
  return (
    <Screen contentContainerStyle={styles.content}>
      <Title2 accessibilityRole="header">{claim.statusTitle}</Title2>
      {!!claim.statusMessage && <Body1 style={styles.message}>{claim.statusMessage}</Body1>}
      <List>
        {mapListItemText(claim).map(({ key, title, detail }, index) => (
          <Fragment key={key}>
            {index > 0 && <FlatListDivider />}
            <ClaimDetailListItem
              title={title}
              detail={detail}
              icon={mapIcon(key, primary)}
              onPress={mapOnPress(key, claim)}
            />
          </Fragment>
        ))}
      </List>
    </Screen>
  );
}

const Screen = styled(ScrollView, { flex: 1, backgroundColor: theme.colors.lightBackground });

const List = styled(View, {
  marginTop: 24,
  marginBottom: 8,
  backgroundColor: theme.colors.cardViewColor,
  borderRadius: theme.styles.borderRadius,
  boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.25)',
});

const styles = StyleSheet.create({
  content: { padding: 16 },
  message: { marginTop: 16 },
});
