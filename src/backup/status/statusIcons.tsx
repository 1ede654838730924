/*
 * Chooses the icon that sums up a backup or a restore. Both choosers map states to the same four
 * ready-made elements, and CloudSign draws them from one cloud outline and a sign.
 */
import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { DeltaState, RunState } from '../backupSlice';
import type { RestoreState } from '../restore/useRestoreState';

/**
 * Joined with a sign into a single path. Under the even-odd rule an area enclosed twice stays
 * unfilled, which makes the sign a hole; any part of a sign outside the cloud would be filled
 * instead.
 */
const cloud = 'M13 29.5a7 7 0 0 1-.7-13.97A8.7 8.7 0 0 1 28.6 17.55 6 6 0 0 1 28 29.5Z';

/** Each is cut out of the cloud. */
const signs = {
  SYNC: 'M15.2 20.5a5 5 0 0 1 8.3-3.1l1.3-1.3v4.2h-4.2l1.7-1.7a3.3 3.3 0 0 0-5.4 1.9ZM24.8 22.3a5 5 0 0 1-8.3 3.1l-1.3 1.3v-4.2h4.2l-1.7 1.7a3.3 3.3 0 0 0 5.4-1.9Z',
  SUCCESS: 'M18 26l-4.2-4.2 1.6-1.6 2.6 2.6 6-6 1.6 1.6Z',
  FAILURE: 'M18.8 15h2.4v7.2h-2.4ZM18.8 24h2.4v2.4h-2.4Z',
  BACKUPNOW: 'M18.2 29.5v-7h-3.7L20 16.5l5.5 6h-3.7v7Z',
};

function CloudSign({ sign }: { sign: keyof typeof signs }) {
  const { headerTitleColor } = useTheme().colors;
  return (
    <Svg aria-hidden testID={sign} style={{ margin: 4 }} width={40} height={40} viewBox="0 0 40 40">
      <Path d={cloud + signs[sign]} fill={headerTitleColor} fillRule="evenodd" />
    </Svg>
  );
}

/**
 * The elements are created once and shared. They still follow a change of theme, because CloudSign
 * reads the colour itself.
 */
const InProgressIcon = <CloudSign sign="SYNC" />;
const SuccessIcon = <CloudSign sign="SUCCESS" />;
const FailedIcon = <CloudSign sign="FAILURE" />;
const AvailableIcon = <CloudSign sign="BACKUPNOW" />;

const whenReady = {
  checking: InProgressIcon,
  present: AvailableIcon,
  absent: SuccessIcon,
  missing_permission: FailedIcon,
  disabled: FailedIcon,
};

export const BackupStatusIcon = memo((states: { backupState: RunState; deltaState: DeltaState }) => {
  const { backupState, deltaState } = states;
  // What there is to back up decides the icon when the run is ready; after a failure it no longer
  // matters.
  if (backupState === 'ready') return whenReady[deltaState];
  if (backupState === 'failed') return FailedIcon;
  // A cancelled run with content left offers a backup again. Cancelled with any other delta, and
  // all remaining run states, show the sync sign.
  return backupState === 'cancelled' && deltaState === 'present' ? AvailableIcon : InProgressIcon;
});

/**
 * Unlike a backup, a cancelled restore shows the failure sign. NONE maps to null, so nothing is
 * drawn.
 */
const ofRestore = {
  CANCELLED: FailedIcon,
  FAILED: FailedIcon,
  COMPLETE: SuccessIcon,
  PAUSED: InProgressIcon,
  INPROGRESS: InProgressIcon,
  NONE: null,
};

export const RestoreStatusIcon = ({ restoreState }: { restoreState: RestoreState }) =>
  ofRestore[restoreState];
