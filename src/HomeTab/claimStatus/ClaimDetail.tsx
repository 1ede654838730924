import Phone from 'lucide-react-native/icons/phone';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { lineIcon } from '@/ui/icons/icon';
import { FlatListDivider } from '@/ui/text/FlatListDivider';
import { Body1, Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ClaimDetailListItem } from './ClaimDetailListItem';
import { mapListItemText } from './claimDetailItems';
import type { ClaimViewProps } from './claimViewProps';

const CallIcon = lineIcon(Phone);

export function ClaimDetail(claim: ClaimViewProps) {
  const { primary } = useTheme().colors;
  return (
    <Screen contentContainerStyle={styles.content}>
      <Title2 accessibilityRole="header">{claim.statusTitle}</Title2>
      {!!claim.statusMessage && <Body1 style={styles.message}>{claim.statusMessage}</Body1>}
      <List>
        {mapListItemText(claim).map(({ key, title, detail }, index) => (
          <Fragment key={key}>
            {index > 0 && <FlatListDivider />}
            {key === 'provider-phone' ? (
              <ClaimDetailListItem
                title={title}
                detail={detail}
                icon={<CallIcon fill={primary} />}
                onPress={claim.callProviderAction}
              />
            ) : (
              <ClaimDetailListItem title={title} detail={detail} />
            )}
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
