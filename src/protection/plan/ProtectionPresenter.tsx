/*
 * Lays out a plan in one of two forms, and draws nothing without one. A static policy gets a fixed
 * heading, no fees and no title above its links; another policy shows its name if it has one, the
 * covered device and a card for each complete fee. The address of the FAQs also sits in a
 * different field of each form.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ProtectionPolicy } from '@/config/routes/plan';
import { localize } from '@/localization/localize';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { isStaticPolicy } from '@/services/protection/useProtectionDetails';
import { Title, Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { DeductibleCards } from './DeductibleCards';
import { MoreInformation } from './MoreInformation';

const label = localize('LABEL');

interface PresenterProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  policy?: ProtectionPolicy;
  storeLocatorUrl?: string;
  friendlyModelName?: string;
}

export function Presenter({ navigation, policy, storeLocatorUrl, friendlyModelName }: PresenterProps) {
  // Sizes the block above the header: in a window 800 high it is 800 high and starts at -800, so
  // it ends just where the header begins. A pull of up to a full window therefore shows the bar's
  // colour and no gap.
  const { height } = useWindowDimensions();
  if (!policy) return null;
  const isStatic = isStaticPolicy(policy);
  // Empty for a static policy and for one without deductibles, so the cards need no check of their
  // own. The same unfiltered list goes to the details, where a fee without a price still appears
  // although it has no card here.
  const deductibles = (!isStatic && policy.deductibles) || [];
  return (
    <>
      <AboveTheTop style={{ height, top: -height }} />
      <Header>
        {isStatic ? (
          <Heading accessibilityRole="header">{label("You're covered with device protection")}</Heading>
        ) : (
          <>
            {!!policy.name && <Heading accessibilityRole="header">{policy.name}</Heading>}
            <SecondLine>
              {label('has your {{deviceName}} covered', { deviceName: friendlyModelName || 'device' })}
            </SecondLine>
          </>
        )}
        <DeductibleCards
          deductibles={deductibles}
          onPress={() => navigation.navigate('FeeDetailsScreen', { deductibles })}
        />
      </Header>
      <MoreInformation
        navigation={navigation}
        coverageFAQsURL={isStatic ? policy.coverageFaqsUrl : policy.policyFaq}
        storeLocatorURL={storeLocatorUrl}
        titleIsVisible={!isStatic}
        style={styles.more}
      />
    </>
  );
}

const backgroundColor = theme.colors.navigationBar;
/** White, but for the tenants whose bar is light. */
const color = theme.colors.onNavigationBar;

/** Shows when the page is pulled down past its top. */
const AboveTheTop = styled(View, { position: 'absolute', width: '100%', backgroundColor });
/**
 * Has the same background as the block above it, or a seam would show while the page is pulled
 * down.
 */
const Header = styled(View, { paddingTop: 16, paddingBottom: 24, backgroundColor });
const Heading = styled(Title, { marginHorizontal: 16, color });
const SecondLine = styled(Title2, { marginHorizontal: 16, marginTop: 4, marginBottom: 8, color });

const styles = StyleSheet.create({ more: { marginTop: 32, marginHorizontal: 16, marginBottom: 96 } });
