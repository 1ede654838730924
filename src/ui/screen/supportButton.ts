import { type ComponentType, createContext, type ReactNode, type Ref } from 'react';
import { selectByPlatform } from '@/platform/operatingSystem';

/** The height of the tab bar, without the phone's own bar below it. */
export const TabHeight = selectByPlatform({ android: 56, ios: 58 });
/** A screen that scrolls leaves twice as much below its content. */
export const BottomInset = selectByPlatform({ android: 12, ios: 8 });

/** Lets a screen work its support button, also where none is drawn. */
export interface FabWidgetHandle {
  onFABPress(): void;
  /** Takes a `TechSupportOption`. */
  onOptionPress(option: number): void;
}

export interface FabWidgetProps {
  ref?: Ref<FabWidgetHandle>;
  /** Names the screen in analytics. */
  location?: string;
  /** Shows the label beside the icon. */
  extended: boolean;
  isTabBarShown: boolean;
  /** Drawn in place of the button and all that belongs to it. */
  customFab?: ReactNode;
}

/** The app puts the support button in here; every screen body draws what it finds. */
export const SupportButtonSlot = createContext<ComponentType<FabWidgetProps>>(() => null);
