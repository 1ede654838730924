/*
 * Shows a service in a dialog that slides up: icon, name, instructions, and a disclaimer and a
 * link button where the service has them. The caller owns the visibility and hears of every
 * dismissal through onClose, while the texts are looked up from the service's key. Opening the
 * link reports an event first and leaves the dialog as it is.
 */
import ExternalLink from 'lucide-react-native/icons/external-link';
import { ScrollView, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { lineIcon } from '@/ui/icons/icon';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Body, Title2 } from '@/ui/text/typography';
import { ServiceIcon } from '../parts/ServiceIcon';
import { SmallPrint } from '../parts/texts';
import { ExternalLinkEvent } from '../selection/dynamicBundleEvents';
import { fetchService } from '../selection/services';

const OpenIcon = lineIcon(ExternalLink);

interface ServiceModalProps {
  visible: boolean;
  /**
   * The key of a service. One that isn't found renders nothing, even while visible is true.
   */
  serviceType: string;
  onClose: () => void;
}

/** Tells how to use a service that the app can't open by itself. */
export function ServiceModal({ visible, serviceType, onClose }: ServiceModalProps) {
  const service = fetchService(serviceType);
  if (!service) return null;
  // The destructured texts and the link decide which parts appear: no disclaimer means no small
  // print, no launchUrl means no button.
  const { name, launchUrl, disclaimer } = service;
  // The event goes out before the link opens, so it counts the press, not a successful opening. A
  // failure to open is swallowed: the user stays in the dialog and sees no message.
  const open = (url: string) => {
    analytics.trackEvent(ExternalLinkEvent(service.analyticsName));
    links.openURL(url).catch(ignore);
  };
  // The close button and the overlay's own dismissal lead to the same onClose. The promotional
  // text steps in only when callToActionText is null or undefined.
  return (
    <ModalOverlay
      visible={visible}
      onDismiss={onClose}
      animation="slideUp"
      role="dialog"
      accessibilityLabel={name}
      style={styles.box}
    >
      <CloseButton onPress={onClose} style={styles.close} />
      <ScrollView contentContainerStyle={styles.content}>
        <ServiceIcon serviceType={serviceType} size={100} />
        <Title2 accessibilityRole="header" style={styles.centred}>
          {name}
        </Title2>
        <Body style={styles.centred}>{service.callToActionText ?? service.promotionalText}</Body>
        {disclaimer && <SmallPrint>{disclaimer}</SmallPrint>}
        {launchUrl && (
          <DarkButton
            title={localize('TITLE')('Open')}
            Icon={OpenIcon}
            onPress={() => open(launchUrl)}
            style={styles.button}
          />
        )}
      </ScrollView>
    </ModalOverlay>
  );
}

/**
 * The box takes 90% of the width up to 480, a limit reached at a width of about 533.
 */
const styles = StyleSheet.create({
  box: { width: '90%', maxWidth: 480, padding: 16 },
  close: { alignSelf: 'flex-start' },
  content: { alignItems: 'center', gap: 16, padding: 8 },
  centred: { textAlign: 'center' },
  button: { width: '80%' },
});
