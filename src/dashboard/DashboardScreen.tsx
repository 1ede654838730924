import { View } from 'react-native';
import { localize } from '../localization/localize';
import { Title2 } from '../ui/text/typography';

export function DashboardScreen() {
  return (
    <View>
      <Title2>{localize('TITLE')('How can we help you?')}</Title2>
    </View>
  );
}
