export type Platform = 'ANDROID' | 'IOS';

/** A step reads the same on both systems, or has a text for each. */
export type Step = readonly [heading: string, text: string | Record<Platform, string>];

export interface Article {
  /** Unique in the whole library. */
  key: string;
  title: string;
  /** The sub-category. Troubleshooting guides have none. */
  topic?: string;
  lead: string;
  steps: readonly Step[];
  tip?: string;
  /** Keys of guides that its page leads on to. */
  related?: readonly string[];
  isTrending?: boolean;
}

/** All that is written about one kind of device. */
export interface Shelf {
  /** Its guides are those of outside providers, not our own. */
  hasLinkedGuides?: boolean;
  howTo: readonly Article[];
  troubleshooting: readonly Article[];
  lifestyle: readonly Article[];
  videos: readonly Article[];
  manuals: readonly Article[];
  /** The page that gathers its guides. */
  tutorial?: Article;
}

export const textOf = ([, text]: Step, platform: Platform): string =>
  typeof text === 'string' ? text : text[platform];
