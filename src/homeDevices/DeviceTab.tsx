import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { TabDevice } from './tab/contentDevice';
import { TabContent } from './tab/TabContent';

/** Alerts and self-help for one device: this phone, or a device of the home. */
export const DeviceTab = ({ device, style }: { device: TabDevice; style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <TabContent device={device} />
  </View>
);
