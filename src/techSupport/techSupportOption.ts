/**
 * Numbers the kinds of help a user can choose, and gives each the name under which analytics
 * reports it.
 */
export enum TechSupportOption {
  DEVICE = 0,
  CLAIMS = 1,
  POLICY = 2,
  CARRIER = 3,
  PRIVACY = 4,
}

export const optionAnalyticsNames: Record<TechSupportOption, string> = {
  [TechSupportOption.DEVICE]: 'Tech support',
  [TechSupportOption.CLAIMS]: 'File a claim',
  [TechSupportOption.POLICY]: 'Coverage and claims',
  [TechSupportOption.CARRIER]: 'Account and billing',
  [TechSupportOption.PRIVACY]: 'Privacy help center',
};
