/*
 * Plays the system's part in permissions: it keeps the statuses and puts the question. Statuses
 * and prepared answers live in one remembered record, both under the key that keyOf gives. A
 * request asks only while the status is 'denied' and writes the outcome back, so a later call
 * finds it there. The answer comes from a prepared one or from a dialog worded for the running
 * system; where nothing is drawn, an unprepared question counts as granted. A request for several
 * goes through them one after the other, so that a later one can take over an earlier answer.
 */
import { isAndroid } from '../operatingSystem';
import { isDrawn } from '../phone/draw';
import { remember } from '../phone/remember';
import { show } from '../phone/screen';
import { time } from '../phone/standIn';
import { Whitelabel } from '../whitelabel';
import type { PermissionResult } from './names';

export type PreparedAnswer = 'grant' | 'refuse' | 'ask';

interface Grants {
  /** By permission; what isn't here hasn't been asked for. */
  status: Record<string, PermissionResult>;
  answers: Record<string, PreparedAnswer>;
}

export const grants = remember<Grants>('permissions', () => ({ status: {}, answers: {} }));

/** Notices have one permission on each system, whatever it is called. */
const notifications = 'notifications';
const keyOf = (permission: string) =>
  permission === 'android.permission.POST_NOTIFICATIONS' ? notifications : permission;

/**
 * Each system knows the other's permissions by their prefix: on Android 'ios.…' is foreign,
 * elsewhere 'android.…'. Names with neither prefix, such as 'notifications', belong to both.
 */
const belongsToOtherSystem = (permission: string) => permission.startsWith(isAndroid ? 'ios.' : 'android.');

export function statusOf(permission: string): PermissionResult {
  // The check takes the name as it came, before keyOf. So away from Android,
  // android.permission.POST_NOTIFICATIONS is 'unavailable' even when 'notifications' has been
  // granted.
  return belongsToOtherSystem(permission)
    ? 'unavailable'
    : (grants.get().status[keyOf(permission)] ?? 'denied');
}

export function setStatus(permission: string, status: PermissionResult): void {
  // The old statuses are spread into a new record first, or setting one permission would forget
  // the others.
  grants.change({ status: { ...grants.get().status, [keyOf(permission)]: status } });
}

export function prepareAnswer(permission: string, answer: PreparedAnswer): void {
  grants.change({ answers: { ...grants.get().answers, [keyOf(permission)]: answer } });
}

/** Asks the user once on an iPhone and twice on Android; after that only the settings change the answer. */
export async function requestPermission(permission: string): Promise<PermissionResult> {
  const before = statusOf(permission);
  if (before !== 'denied') return before;
  // statusOf says 'denied' both for a permission never asked for and for one refused once, so only
  // the presence of the key tells them apart. It must be read before setStatus below adds the key.
  const wasAsked = keyOf(permission) in grants.get().status;
  const isGranted = await ask(keyOf(permission));
  // On Android a first refusal stores 'denied', which leaves room for one more question; the
  // second finds the key and stores 'blocked'. On an iPhone the first refusal already gives
  // 'blocked'.
  setStatus(permission, isGranted ? 'granted' : isAndroid && !wasAsked ? 'denied' : 'blocked');
  return statusOf(permission);
}

/** Permissions with the same question share its answer. */
export async function requestPermissions(
  wanted: readonly string[],
): Promise<Record<string, PermissionResult>> {
  const answered = new Map<string, PermissionResult>();
  // The list is fixed before the first question. Awaiting inside the loop keeps the dialogs from
  // overlapping and lets each answer be known to the names after it.
  for (const permission of wanted.filter((name) => statusOf(name) === 'denied')) {
    const { title } = questionFor(permission);
    // The title stands for the question. Fine and coarse location both read “access this device’s
    // location”, so the second takes the first one's result without a dialog. A permission with an
    // answer prepared under its name goes its own way.
    const shared = permission in grants.get().answers ? undefined : answered.get(title);
    // Storing the shared status also marks this permission as asked for, so on Android its next
    // refusal blocks it.
    if (shared) setStatus(permission, shared);
    else answered.set(title, await requestPermission(permission));
  }
  return Object.fromEntries(wanted.map((permission) => [permission, statusOf(permission)]));
}

async function ask(permission: string): Promise<boolean> {
  await time(150);
  const prepared = grants.get().answers[permission] ?? 'ask';
  // Gives true for 'grant', false for 'refuse', and true for 'ask' when nobody could see a dialog.
  if (prepared !== 'ask' || !isDrawn) return prepared !== 'refuse';
  const { title, message, buttons } = questionFor(permission);
  const { button = 0 } = await show('dialog', {
    title,
    message,
    buttons: buttons.map((text) => ({ text })),
    isQuestion: true,
  });
  return !refusals.includes(buttons[button] ?? '');
}

/**
 * These must match the button texts in questionFor letter for letter, apostrophe included: the
 * iPhone writes a capital A, Android a small one. A refusal that isn't found here would count as a
 * grant.
 */
const refusals = ['Don’t Allow', 'Don’t allow'];

/**
 * Raises the first letter of each word except “and” and “on”: 'take pictures and record video'
 * becomes 'Take Pictures and Record Video'.
 */
const capitalised = (text: string) =>
  text.replace(/(?<=^|\s)(?!and |on )\p{L}/gu, (letter) => letter.toUpperCase());

/** What the permission lets the app do, as the systems put it. */
const purposes: [RegExp, string][] = [
  [/notifications/, 'send you notifications'],
  [/MEDIA_LOCATION/, 'see where your photos were taken'],
  [/LOCATION/, 'access this device’s location'],
  [/CAMERA/, 'take pictures and record video'],
  [/RECORD_AUDIO|MICROPHONE/, 'record audio'],
  [/CONTACTS|ACCOUNTS/, 'access your contacts'],
  [/CALL_LOG/, 'access your phone call logs'],
  [/SMS|MMS/, 'send and view SMS messages'],
  [/PHONE/, 'make and manage phone calls'],
  [/MEDIA|STORAGE|PHOTO/, 'access photos, videos and files on your device'],
];

function questionFor(permission: string): { title: string; message?: string; buttons: string[] } {
  // The first match wins, so the order of the purposes matters: MEDIA_LOCATION would also match
  // LOCATION, and MICROPHONE would also match PHONE. A permission that matches nothing is named as
  // it is.
  const purpose = purposes.find(([names]) => names.test(permission))?.[1] ?? `use ${permission}`;
  // The lookbehind leaves out MEDIA_LOCATION, which is about photos and gets the plain two
  // buttons.
  const isLocation = /(?<!MEDIA_)LOCATION/.test(permission);
  if (isAndroid) {
    return {
      title: `Allow ${Whitelabel.longName} to ${purpose}?`,
      buttons: isLocation
        ? ['While using the app', 'Only this time', 'Don’t allow']
        : ['Allow', 'Don’t allow'],
    };
  }
  return {
    title: `“${Whitelabel.longName}” Would Like to ${capitalised(purpose)}`,
    buttons: isLocation ? ['Allow Once', 'Allow While Using App', 'Don’t Allow'] : ['Don’t Allow', 'Allow'],
  };
}
