/** The groups that tell where an opened notice leads. Senders name a group by its key here. */
export const NotificationGroup = {
  alerts: 'alerts',
  backup: 'backup',
  backupVideo: 'videoBackupReminder',
  commands: 'commands',
  noHandle: 'noHandle',
  restore: 'restore',
  wifiSecurity: 'wifiSecurity',
  webShield: 'webShield',
} as const;

export type NotificationGroup = keyof typeof NotificationGroup;
