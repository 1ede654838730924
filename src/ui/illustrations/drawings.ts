import type { ComponentType } from 'react';
import type { IllustrationName } from '../../config/illustrationNames';

export type Drawing = ComponentType<{ width: number; height: number }>;
export type Drawings = Partial<Record<IllustrationName, Drawing>>;

export type LogoName = Extract<IllustrationName, `logo${string}`>;
export type SceneName = Exclude<IllustrationName, LogoName | 'secureBackup'>;

const topics = {
  logos: async (): Promise<Drawings> => (await import('./logos/logos')).logos,
  scenes: async (): Promise<Drawings> => (await import('./scenes/scenes')).scenes,
  tools: async (): Promise<Drawings> => (await import('./SecureBackup')).tools,
};
type Topic = keyof typeof topics;

const topicOf = (name: IllustrationName): Topic => {
  if (name === 'secureBackup') return 'tools';
  return name.startsWith('logo') ? 'logos' : 'scenes';
};

const loaded: Partial<Record<Topic, Drawings>> = {};

export const drawingsNow = (name: IllustrationName): Drawings | undefined => loaded[topicOf(name)];

export async function loadDrawings(name: IllustrationName): Promise<Drawings> {
  const topic = topicOf(name);
  const drawings = await topics[topic]();
  loaded[topic] = drawings;
  return drawings;
}
