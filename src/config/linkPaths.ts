/** Paths of the app's own links, after the tenant's scheme. */
export const linkPaths = {
  extras: 'home/extras/',
  extraScreen: 'home/extras/ExtraScreen',
  backupHome: 'home/extras/backup/home',
  backupGetStarted: 'home/extras/GetStarted',
  restoreProgress: 'home/extras/restore/progress',
  antivirusMalwareIssue: 'home/extras/malware/issues',
  /** These two are followed by what a notice of the antivirus or of a network's scan tells. */
  antivirusResult: 'home/extras/malware/home/',
  wifiSecurityResult: 'home/extras/wifisecurity/home/',
  myDevices: 'home/my_devices/',
  myDeviceQB3Screen: 'home/my_devices/qb3/devices',
  myDeviceQBHomeScreen: 'home/my_devices/qbhome/devices',
  dashboard: 'home/dashboard/',
  dashboardQB3Screen: 'home/dashboard/qb3/dashboard_screen',
  dashboardQBHomeScreen: 'home/dashboard/qbhome/dashboard_screen',
  home: 'home/home/',
  /** Followed by the alert's code in lower case. */
  alerts: 'home/home/alerts/',
  shareCommand: 'home/home/commands/share',
  /** Followed by what the notice of a restore or of a network tells. */
  restore: 'home/extras/restore/',
  wifiSecurityNotice: 'home/extras/wifiSecurity/',
  features: 'features/',
  backup: 'features/backup',
  companionApp: 'features/companion_app',
  setupAutoBackup: 'features/setup_auto_backup',
  backgroundPhotoBackup: 'features/background_photo_backup',
  antivirus: 'features/antivirus',
  wifiSecurity: 'features/wireless_network_security',
  speedCheck: 'features/speed_check',
  safeBrowsing: 'features/safe_browsing',
  protectionReport: 'features/protection_report',
  selfHelpCentre: 'features/self-help',
  liveHelpOverlay: 'features/live-help',
  econsent: 'features/econsent',
  speedCheckShortcut: 'shortcuts/speed_check',
  wifiSecurityShortcut: 'shortcuts/wifi_security',
  protectionReportShortcut: 'shortcuts/protection_report',
} as const;

/** What a link asks the opened screen to do: its `action` parameter. */
export const linkActions = {
  openAntivirus: 'openAntivirus',
  openWifiSecurity: 'openWifiSecurity',
  openSpeedCheck: 'openSpeedCheck',
  openProtectionReport: 'openProtectionReport',
  openWhenToBackup: 'openWhenToBackup',
  openBackgroundPhotoBackup: 'openBackgroundPhotoBackup',
  openCompanionApp: 'openCompanionApp',
  openSelfHelpCentre: 'openSelfHelpCentre',
  openLiveHelpOverlay: 'openLiveHelpOverlay',
  openEConsent: 'openEConsent',
} as const;

export type LinkAction = (typeof linkActions)[keyof typeof linkActions];
