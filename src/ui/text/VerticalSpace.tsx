/*
 * Keeps a gap of the given height between its neighbours.
 */
import { View } from 'react-native';

export const VerticalSpace = ({ height }: { height: number }) => <View style={{ height }} />;
