import { StyleSheet } from 'react-native';
import { QBButton, type QBButtonProps } from '@/ui/buttons/QBButton';

type AlertActionButtonProps = { children: string } & Pick<
  QBButtonProps,
  'onPress' | 'icon' | 'style' | 'testID'
>;

/** The one thing that the user can do about an alert. */
export const AlertActionButton = ({ children, style, ...button }: AlertActionButtonProps) => (
  <QBButton {...button} title={children} style={[styles.button, style]} />
);

const styles = StyleSheet.create({ button: { marginTop: 8, marginBottom: 16 } });
