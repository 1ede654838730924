/*
 * Renders an empty view and loads no page.
 */
import { View } from 'react-native';

export function QBHPortalWebViewScreen() {
  return <View />;
}
