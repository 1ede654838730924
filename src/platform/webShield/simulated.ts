import { standIn } from '../phone/standIn';
import type { WebShieldModule } from '.';

const neverInstalled = () => undefined;

export const WebShield: WebShieldModule = standIn('RNWebShield', { removeVPNProfile: neverInstalled });
