/** By which the cards of the dashboard report that they were tapped. */
export enum DashboardCardType {
  DEVICE_CARD = 0,
  FILE_CLAIM_CARD = 1,
  PROTECTION_CARD = 2,
  EXTRA_CARD = 3,
  QUILLOR_CARD = 4,
  PRIVACY_CARD = 5,
  SUNDREL = 6,
}
