/*
 * Fits an install's tools and policy benefits to the test value of its phone number. Changes go
 * into new objects and lists; without one, the caller gets back what it passed in.
 */
import type { Install } from '../core/installs.ts';
import { lineCaseOf } from '../core/testValues.ts';
import type { FeatureNodes } from '../featureSets.ts';

/**
 * Matches the start of a name, so speedTestV1 is caught whatever its version.
 */
const tools = /^(avast|speedTest|synchronoss|findMyDevice|storageManager|protectionReport)/;

/** What a test value of the phone number changes in the tools. */
export function withToolsCase(nodes: FeatureNodes, { lineNumber }: Install): FeatureNodes {
  const lineCase = lineCaseOf(lineNumber);
  if (lineCase === 'benefitsPending') {
    return Object.fromEntries(Object.entries(nodes).filter(([name]) => !tools.test(name)));
  }
  // Without a speed test among the nodes, none is added.
  if (lineCase !== 'otherTools' || !nodes.speedTestV1) return nodes;
  return { ...nodes, speedTestV1: { config: { ...nodes.speedTestV1.config, isExternal: true } } };
}

/** The same for the benefits of the policy. */
export function benefitsInCase(benefits: object[], lineNumber: string | null): object[] {
  const lineCase = lineCaseOf(lineNumber);
  if (lineCase === 'benefitsPending') return [];
  const [first, ...others] = benefits;
  return lineCase === 'otherTools' ? [{ ...first, title: 'Personal Help Desk' }, ...others] : benefits;
}
