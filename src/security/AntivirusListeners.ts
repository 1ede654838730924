/*
 * Runs the antivirus's two background hooks for as long as it is mounted.
 */
import { useMalwareDetector } from './antivirus/useMalwareDetector';
import { useScanBookkeeping } from './antivirus/useScanBookkeeping';

export function AntivirusListeners(): null {
  useScanBookkeeping();
  useMalwareDetector();
  return null;
}
