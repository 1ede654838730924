import type { Benefit } from '../benefits';

/** The tools screen, speed check and protection report. */
export interface ExtrasRoutes {
  /** `action` is done once, then cleared. */
  ExtraScreen: { action?: string } | undefined;
  /** The page at `speedCheckUrl` is handed the install's identity: no link may name it. */
  SpeedTestScreen:
    | { speedCheckUrl?: string; onBackFromWifiSecurityOrSpeedCheckScreen?: () => void }
    | undefined;
  ProtectionReportScreen: { enabledBenefits?: Benefit[]; speedCheckUrl?: string } | undefined;
}
