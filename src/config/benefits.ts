/** The tools that come with a plan, by the ids that the tools screen and the protection report know them under. */
export const Benefit = {
  CLOUD_BACKUP: 'cloud_sdk',
  SPEED_CHECK: 'speed_check',
  ANTIVIRUS: 'anti-virus',
  WIFI_SECURITY: 'wifi_security',
  WebShield: 'webshield',
} as const;

export type Benefit = (typeof Benefit)[keyof typeof Benefit];
