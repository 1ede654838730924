import type { ComponentType } from 'react';

/** Fills the room that it is given, as a photograph would; white text can stand on it. */
export type BundlePicture = ComponentType<{ width: number | `${number}%`; height: number | `${number}%` }>;

export interface DynamicBundleService {
  /** What a selection holds, and what the gateway keeps. */
  key: string;
  /** English in every language. */
  analyticsName: string;
  name: string;
  image: BundlePicture;
  title: string;
  /** Of the 100 that a selection may cost. */
  credits: number;
  description: string;
  includes: readonly string[];
  promotionalText: string;
  callToActionText?: string;
  category: 'connected' | 'identity' | 'protection';
  /** Variants of this service; choosing one drops the others. */
  similarServices?: readonly string[];
  disclaimer?: string;
  launchUrl?: string;
}

export interface ServiceBundle {
  id: string;
  key: string;
  analyticsName: string;
  title: string;
  screenTitle: string;
  description: string;
  header: string;
  services: readonly DynamicBundleService[];
}
