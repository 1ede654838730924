/*
 * Maps icon names to line icons and derives the type of the names from the map, so that a new
 * entry is at once a name a HomeNotification may use.
 */
import HouseWifi from 'lucide-react-native/icons/house-wifi';
import MonitorSmartphone from 'lucide-react-native/icons/monitor-smartphone';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import Wifi from 'lucide-react-native/icons/wifi';
import { lineIcon } from '@/ui/icons/icon';

export const notificationIcons = {
  addDevice: lineIcon(MonitorSmartphone),
  caution: lineIcon(TriangleAlert),
  homeWifi: lineIcon(HouseWifi),
  wifi: lineIcon(Wifi),
};

export type NotificationIcon = keyof typeof notificationIcons;
