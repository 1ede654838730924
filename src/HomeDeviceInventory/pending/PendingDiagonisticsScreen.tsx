/*
 * Shows an enrolled device that still waits for its test results, and offers to send the invite
 * again or to remove the device. The route brings the id, by which the details are looked up, and
 * the phone number, to which the invite belongs. Removal and invite each live in a hook of their
 * own, and the screen only binds their state to the button, the removal section and the overlay.
 * The overlay lies outside the scroll view, so it doesn't move with the content.
 */
import { ScrollView, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { LightBorderedButton } from '@/ui/buttons/PillButtons';
import { styled, theme } from '@/ui/theme/styled';
import { BusyOverlay, RemoveDevice } from '../details/removal';
import { useDeviceDetails } from '../details/useDeviceDetails';
import { useRemoveDeviceFromInventory } from '../details/useRemoveDeviceFromInventory';
import { CategoryImage } from '../pictures/CategoryImage';
import { Page } from '../ui/page';
import { BodyText, Heading2Text, TitleTextBold } from '../ui/texts';
import { getDeviceTye, NeedsTestComponent } from './needsTest';
import { useInvite } from './useInvite';

/**
 * `resend` and `sent` are two titles of the same button.
 */
const texts = {
  coverage: localize('LABEL')('Coverage Details'),
  pending: localize('LABEL')('Pending Test Results'),
  complete: localize('LABEL')('Complete the diagnostic tests from the invite sent to protect this device.'),
  resend: localize('BUTTON')('Resend Invite'),
  sent: localize('BUTTON')('Invite Sent'),
};

/** An enrolled device that is covered only once it has passed its tests. */
export function PendingDiagonisticsScreen({ route: { params } }: ScreenProps<'PendingDiagonisticsScreen'>) {
  // The kind of device is drawn only once deviceType is there, so no empty header is announced
  // before.
  const { id, imei, nickName, deviceType } = useDeviceDetails(params.id).deviceDetails;
  // Takes the navigation as well, as a successful removal leads away from this screen; after a
  // failure the screen stays.
  const removal = useRemoveDeviceFromInventory(useAppNavigation(), id, imei);
  // isReady and isSent together guard the button: it is disabled until the hook is ready and again
  // once an invite has gone out. A failed attempt leaves isSent false, so "Resend Invite" can be
  // pressed again.
  const invite = useInvite(params.phoneNumber);
  return (
    <Page>
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Device>
          <CategoryImage imageReference={deviceType?.code} size={90} />
          <NeedsTestComponent />
          {deviceType && <Kind accessibilityRole="header">{getDeviceTye(deviceType)}</Kind>}
          <Box>
            <Row>
              <Heading accessibilityRole="header">{texts.coverage}</Heading>
              <Chip>{texts.pending}</Chip>
            </Row>
            <Heading2Text style={{ lineHeight: 24 }}>{texts.complete}</Heading2Text>
            <LightBorderedButton
              testID="resend-invite-button"
              title={invite.isSent ? texts.sent : texts.resend}
              isLoading={invite.isSending}
              disabled={invite.isSent || !invite.isReady}
              onPress={invite.onPressResend}
            />
          </Box>
        </Device>
        <RemoveDevice
          removal={removal}
          title="Remove Phone?"
          lead="To remove this from coverage"
          nickName={nickName}
        />
      </ScrollView>
      <BusyOverlay />
    </Page>
  );
}

/**
 * Grows inside a content container that grows too. On a tall screen it takes up the spare height
 * and pushes the removal section to the bottom; on a short one the page scrolls.
 */
const Device = styled(View, { flexGrow: 1, alignItems: 'center', gap: 8, paddingTop: 32 });
const Kind = styled(TitleTextBold, { fontSize: 28 });
const Box = styled(View, {
  width: '90%',
  marginTop: 16,
  padding: 16,
  paddingBottom: 4,
  gap: 12,
  borderWidth: 1,
  borderRadius: 13,
  borderColor: theme.colors.lightOutline,
});
/**
 * Wraps, so that the chip moves below the heading when a translation or a large font leaves no
 * room for both.
 */
const Row = styled(View, {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 8,
});
const Heading = styled(Heading2Text, { fontWeight: '600' });
const Chip = styled(BodyText, {
  paddingHorizontal: 10,
  paddingVertical: 4,
  fontSize: 12,
  fontWeight: '500',
  borderWidth: 1.5,
  borderRadius: 13,
  borderColor: theme.colors.warning,
});
