/*
 * Sorts illustration names into four topics and fetches a topic's drawings by dynamic import.
 * `loadDrawings` puts the result in the shared `loaded` table, where `drawingsNow` finds it
 * without waiting; before that it gives undefined. One finished load thus serves all names of its
 * topic.
 */
import type { ComponentType } from 'react';
import type { IllustrationName } from '@/config/illustrationNames';
import { ignore } from '@/services/helpers/ignore';

export type Drawing = ComponentType<{ width: number; height: number }>;
export type Drawings = Partial<Record<IllustrationName, Drawing>>;

/** The logos of the mobile edition's carriers. The home edition, which has the others, doesn't load them. */
const mobileLogos = [
  'logoUlmoraMobile',
  'logoArvolt',
  'logoFostrin',
  'logoJandori',
  'logoLorvesk',
  'logoKelvaro',
  'logoZastrel',
  'logoOrvanto',
  'logoPyxlorMobile',
  'logoQuarn',
  'logoKorvelMobile',
  'logoSundrel',
] as const satisfies IllustrationName[];

type LogoName = Extract<IllustrationName, `logo${string}`>;
export type MobileLogo = (typeof mobileLogos)[number];
export type HomeLogo = Exclude<LogoName, MobileLogo>;
export type SceneName = Exclude<IllustrationName, LogoName | 'secureBackup'>;

const topics = {
  homeLogos: async (): Promise<Drawings> => (await import('./logos/homeLogos')).homeLogos,
  mobileLogos: async (): Promise<Drawings> => (await import('./logos/mobileLogos')).mobileLogos,
  scenes: async (): Promise<Drawings> => (await import('./scenes/scenes')).scenes,
  tools: async (): Promise<Drawings> => (await import('./SecureBackup')).tools,
};
type Topic = keyof typeof topics;

/**
 * A logo missing from `mobileLogos` counts as a home logo: `logoQuarn` gives "mobileLogos",
 * `logoQuenby` gives "homeLogos".
 */
const topicOf = (name: IllustrationName): Topic => {
  if (name === 'secureBackup') return 'tools';
  if (!name.startsWith('logo')) return 'scenes';
  return mobileLogos.some((logo) => logo === name) ? 'mobileLogos' : 'homeLogos';
};

const loaded: Partial<Record<Topic, Drawings>> = {};

export const drawingsNow = (name: IllustrationName): Drawings | undefined => loaded[topicOf(name)];

/** For a screen whose script is being fetched: its scenes, which come all together, arrive with it. */
export const expectScenes = (): void => void loadDrawings('vistrelBanner').catch(ignore);

export async function loadDrawings(name: IllustrationName): Promise<Drawings> {
  const topic = topicOf(name);
  const drawings = await topics[topic]();
  // Reached only when the import succeeded. After a failure the topic stays absent, so
  // `drawingsNow` still gives undefined and the caller can try again.
  loaded[topic] = drawings;
  return drawings;
}
