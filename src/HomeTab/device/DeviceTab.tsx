import { View } from 'react-native';
import { NotYetBuilt } from '@/ui/navigation/NotYetBuiltScreen';
import { styled } from '@/ui/theme/styled';
import type { SynthesizedDevice } from '../useSynthesizedDevice';

/** Help, alerts and tools for a device will stand here; until then this says so. */
export const DeviceTab = ({ device }: { device: SynthesizedDevice }) => (
  <Body>
    <NotYetBuilt name={`DeviceTab: ${device.name}`} />
  </Body>
);

/** As long as a screen, like what it stands for, so that the header above it collapses. */
const Body = styled(View, { height: 720, paddingBottom: 240 });
