/*
 * Lays out the primer: picture, heading, what to have ready, and a button whose press is left to
 * the caller. It holds no state, so navigation and analytics stay with the component that passes
 * onNext.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { Body1, Title2 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { ClaimPicture } from './ClaimPicture';

const label = localize('LABEL');

/**
 * Screen and styles are defined further down; that works because they are read when drawing, after
 * the module has run.
 */
export const Presenter = ({ onNext }: { onNext: () => void }) => (
  <Screen contentContainerStyle={styles.content}>
    <ClaimPicture />
    <Title2 accessibilityRole="header" style={styles.title}>
      {label("We've got you covered")}
    </Title2>
    <Body1 style={styles.text}>
      {label(
        "Filing a claim is easy! You will need the account holder's phone number, details about the incident, device IMEI, and payment method for the service fee/deductible (if applicable).",
      )}
    </Body1>
    <DarkButton
      title={localize('BUTTON')('Get Started')}
      testID="next-button"
      style={styles.next}
      onPress={onNext}
    />
  </Screen>
);

/**
 * Fills the space it is given, while longer content, as with large fonts, can be scrolled.
 */
const Screen = styled(ScrollView, { flex: 1, backgroundColor: theme.colors.lightBackground });

/**
 * The centring in content has to go to contentContainerStyle: React Native rejects alignItems in
 * the style of a ScrollView itself.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: 24, paddingTop: 36, paddingBottom: 24 },
  title: { marginTop: 24, textAlign: 'center' },
  text: { marginTop: 12, textAlign: 'center' },
  next: { width: '80%', marginTop: 36 },
});
