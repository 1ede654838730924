import type { TestAnswer, TestPage } from '../hardwareTests/simulated';
import type { InAppBrowserOptions } from '../inAppBrowser';
import type { ShareContent } from '../share';
import { draw } from './draw';

interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
}

interface Dialog {
  title: string;
  message?: string;
  buttons: DialogButton[];
  /** A tap outside or the back button closes it. */
  isCancelable?: boolean;
  input?: { isSecret: boolean; value: string };
  /** Drawn as a question of the system, with one button a line. */
  isQuestion?: boolean;
}

export interface SupportSession {
  channel: 'call' | 'chat' | 'remoteSupport';
  email?: string;
  phoneNumber?: string;
  /** Shows the vendor's terms; says whether the user agreed. */
  askToShare(what: 'Camera' | 'Screen'): Promise<boolean>;
}

/** What the phone itself can show over the app, and the answers that it gets. */
export interface Surfaces {
  dialog: { shows: Dialog; answer: { button?: number; text?: string } };
  browser: { shows: { url: string; options: InAppBrowserOptions }; answer: 'cancel' | 'dismiss' };
  shareSheet: { shows: ShareContent; answer: 'shared' | 'dismissed' };
  settings: { shows: object; answer: undefined };
  otherApp: { shows: { url: string }; answer: undefined };
  hardwareTest: { shows: TestPage; answer: TestAnswer };
  supportSession: { shows: SupportSession; answer: undefined };
  homeScreen: { shows: object; answer: undefined };
}

export type Kind = keyof Surfaces;

export interface Shown<Name extends Kind = Kind> {
  kind: Name;
  shows: Surfaces[Name]['shows'];
  /** Takes it off the screen. */
  close(answer: Surfaces[Name]['answer']): void;
}

/** The top one is last. */
const shown: Shown<never>[] = [];

export function open<Name extends Kind>(
  kind: Name,
  shows: Surfaces[Name]['shows'],
  onClose: (answer: Surfaces[Name]['answer']) => void,
): void {
  const surface: Shown<Name> = {
    kind,
    shows,
    close(answer) {
      const place = shown.indexOf(surface as Shown<never>);
      if (place < 0) return;
      shown.splice(place, 1);
      erase();
      onClose(answer);
    },
  };
  shown.push(surface as Shown<never>);
  const erase = draw(surface);
}

export const show = <Name extends Kind>(
  kind: Name,
  shows: Surfaces[Name]['shows'],
): Promise<Surfaces[Name]['answer']> => new Promise((resolve) => open(kind, shows, resolve));

/** The surface on top, when it is of this kind. */
export function onTop<Name extends Kind>(kind: Name): Shown<Name> | undefined {
  const top = shown.at(-1) as Shown | undefined;
  return top?.kind === kind ? (top as Shown<Name>) : undefined;
}

export const topSurface = (): Shown | undefined => shown.at(-1) as Shown | undefined;

export const clearScreen = (): void => void shown.splice(0);
