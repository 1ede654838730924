/*
 * Turns a notification into what a card needs to draw itself and to answer a tap. The texts pass
 * unchanged, and the icon's name becomes an element in the theme's primary colour. The tap is
 * reported first, and then runs the given action or opens the notification's page.
 */
import type { ReactNode } from 'react';
import type { AnalyticsWrapper } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import type { ThemeRecord } from '@/ui/theme/themes';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { NotificationTapped } from '../dashboard/homeDashboardEvents';
import type { HomeNotification } from './homeNotifications';
import { notificationIcons } from './notificationIcons';

export interface HomeNotificationCard {
  surtitle?: string;
  title: string;
  description: string;
  icon: ReactNode;
  onPress: () => void;
}

interface CardSource {
  datum: HomeNotification;
  /** Without one, a tap opens the notification's page. */
  action?: () => void;
  analytics: Pick<AnalyticsWrapper, 'trackEvent'>;
  theme: ThemeRecord;
}

export function mapNotificationToProps({
  datum,
  action,
  analytics,
  theme,
}: CardSource): HomeNotificationCard {
  const { surtitle, title, description, url } = datum;
  const Icon = notificationIcons[datum.icon];
  return {
    surtitle,
    title,
    description,
    icon: <Icon width={32} height={32} fill={theme.colors.primary} />,
    onPress() {
      analytics.trackEvent(NotificationTapped(datum.analytics_title));
      // An action wins over url; with neither, the tap is reported and nothing opens. A page that
      // fails to open is passed to ignore, so no rejection is left unhandled.
      if (action) action();
      else if (url) openWebUrl(url).catch(ignore);
    },
  };
}
