// Paths of the app's own links, after the tenant's scheme.

export const extrasPath = 'home/extras/';
export const extraScreenPath = 'home/extras/ExtraScreen';
export const backupHomePath = 'home/extras/backup/home';
export const backupGetStartedPath = 'home/extras/GetStarted';
export const restoreProgressPath = 'home/extras/restore/progress';
export const antivirusMalwareIssuePath = 'home/extras/malware/issues';
/** These two are followed by what a notice of the antivirus or of a network's scan tells. */
export const antivirusResultPath = 'home/extras/malware/home/';
export const wifiSecurityResultPath = 'home/extras/wifisecurity/home/';
export const myDeviceQB3ScreenPath = 'home/my_devices/qb3/devices';
export const myDeviceQBHomeScreenPath = 'home/my_devices/qbhome/devices';
export const dashboardQB3ScreenPath = 'home/dashboard/qb3/dashboard_screen';
export const dashboardQBHomeScreenPath = 'home/dashboard/qbhome/dashboard_screen';
export const homePath = 'home/home/';
/** Followed by the alert's code in lower case. */
export const alertsPath = 'home/home/alerts/';
export const shareCommandPath = 'home/home/commands/share';
/** Followed by what the notice of a restore or of a network tells. */
export const restorePath = 'home/extras/restore/';
export const wifiSecurityNoticePath = 'home/extras/wifiSecurity/';
export const featuresPath = 'features/';
export const antivirusPath = 'features/antivirus';
export const wifiSecurityPath = 'features/wireless_network_security';
export const speedCheckPath = 'features/speed_check';
export const safeBrowsingPath = 'features/safe_browsing';
export const protectionReportPath = 'features/protection_report';
