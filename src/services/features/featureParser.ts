/*
 * Loads the feature parsers on demand and shares them through one module variable. Background code
 * awaits the result; a screen gets undefined first and is drawn again after loading.
 */
import { useEffect, useReducer } from 'react';
import type { FeatureSet, Features } from '@/config/features/featureTypes';

/** The first screen of a new user does without them. */
let parsers: typeof import('@/config/features/parseFeatures') | undefined;

export async function loadParsers() {
  parsers ??= await import('@/config/features/parseFeatures');
  return parsers;
}

export async function parseWhenLoaded(featureSet: FeatureSet): Promise<Features> {
  const { canParseLines, loadNumberParser, parseFeatures } = await loadParsers();
  // The number parser is loaded only for sets whose lines can't be parsed without it.
  if (!canParseLines(featureSet)) await loadNumberParser();
  return parseFeatures(featureSet);
}

/** Nothing until what parses this set has been loaded. */
export function useParsed(featureSet: FeatureSet | null | undefined): Features | undefined {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // Parses while drawing, so a set whose parsers are present has its features at once.
  const features =
    featureSet && parsers?.canParseLines(featureSet) ? parsers.parseFeatures(featureSet) : undefined;
  const isParsed = features !== undefined;
  useEffect(() => {
    // Once parsed there is nothing to load, which also keeps the redraw from starting another
    // round.
    if (!featureSet || isParsed) return;
    parseWhenLoaded(featureSet).then(redraw, (error) =>
      console.error('The features could not be read:', error),
    );
  }, [featureSet, isParsed]);
  return features;
}
