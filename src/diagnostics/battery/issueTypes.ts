import type { BatteryRatings } from '@/config/routes/diagnostics';

export enum IssueType {
  LevelDrop,
  LowVoltageWhenFull,
  FastAsleepDischarge,
  FastAwakeDischarge,
  PoorChargeRate,
}

const issueByRating = new Map<string, IssueType>([
  ['charge_health', IssueType.PoorChargeRate],
  ['sleeping_discharge_health', IssueType.FastAsleepDischarge],
  ['awake_discharge_health', IssueType.FastAwakeDischarge],
  ['level_drop_health', IssueType.LevelDrop],
  ['voltage_health', IssueType.LowVoltageWhenFull],
] satisfies [keyof BatteryRatings, IssueType][]);

/** The poor ratings, in the order in which the phone has told them. Ratings that aren't complete say nothing. */
export function issuesOf(ratings: BatteryRatings = {}): IssueType[] {
  const given = Object.entries(ratings).filter(([name, rating]) => issueByRating.has(name) && rating != null);
  if (given.length < issueByRating.size) return [];
  return given.filter(([, rating]) => rating === 'poor').flatMap(([name]) => issueByRating.get(name) ?? []);
}
