/**
 * What a Find My check answered, or that it is still running.
 */
export enum FMIPStatus {
  on = 0,
  off = 1,
  error = 2,
  checking = 3,
}
