/*
 * Turns a list of alerts into cards, either bare or as a section with a header and a count. In the
 * section an empty list is replaced by a drawing that says no issues were found; the bare form
 * draws nothing then. Both forms build their cards in the same place and differ only in the card
 * component.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { NotificationCircle } from '@/ui/cards/NotificationCircle';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { Backdrop, Scene } from '@/ui/illustrations/pieces/Scene';
import { TickBadge } from '@/ui/illustrations/pieces/signs';
import { Body, Title2 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { AlertCard, AlertCardWithChevron } from './AlertCard';

interface DeviceHealthProps {
  activeAlerts: { title: string; description: string; icon?: ComponentType; onPress: () => void }[];
  /** Only the cards, as a part of the self-help content. */
  isNewContent?: boolean;
}

export function DeviceHealth({ activeAlerts, isNewContent = false }: DeviceHealthProps) {
  // The two are different component types, so if `isNewContent` changes, React mounts the cards
  // anew instead of updating them.
  const Card = isNewContent ? AlertCardWithChevron : AlertCard;
  // The test ID is built from the title, so alerts with equal titles share it; only the position
  // tells them apart.
  const cards = activeAlerts.map(({ title, description, icon, onPress }, position) => (
    <Card
      // biome-ignore lint/suspicious/noArrayIndexKey: two alerts can be alike in everything
      key={position}
      title={title}
      bodyText={description}
      icon={icon}
      onPress={onPress}
      testID={`alert-card-${title}`}
    />
  ));
  // Has to come before the section below, because the self-help content around these cards must
  // get neither the header nor the picture for an empty list.
  if (isNewContent) return cards;
  return (
    <>
      <View style={styles.header}>
        <Title2 accessibilityRole="header">{localize('TITLE')('Device health')}</Title2>
        {cards.length > 0 && <NotificationCircle count={cards.length} />}
      </View>
      {cards.length > 0 ? cards : <NoIssuesDetected />}
    </>
  );
}

/**
 * The picture uses fixed coordinates within a scene of 190 by 150, so the phone and the badge have
 * to be moved together.
 */
function NoIssuesDetected() {
  const { darkGray, networkSecureColor } = useTheme().colors;
  return (
    <View style={styles.noIssues}>
      <Scene width={190} height={150}>
        <Backdrop />
        <Phone x={100} y={28} width={80} />
        <TickBadge x={140} y={108} size={48} color={networkSecureColor} />
      </Scene>
      <Body style={{ color: darkGray, fontSize: 14 }}>{localize('LABEL')('No issues detected')}</Body>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 16, marginVertical: 8 },
  noIssues: { alignItems: 'center', gap: 8 },
});
