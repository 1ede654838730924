/*
 * Builds a graph of features from the `@/…/` paths in the source text, then walks it depth first
 * and fails if a way returns to a feature that is already on it.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';

const src = join(__dirname, '../../src');
/** The linter keeps these in order. */
const floors = ['app', 'ui', 'services', 'config', 'localization', 'platform', 'testing'];

/** For each feature, the other features that it imports. Types and tests count too. */
function readImports(): Map<string, Set<string>> {
  const imports = new Map<string, Set<string>>();
  for (const file of readdirSync(src, { recursive: true, encoding: 'utf8' })) {
    const [feature = ''] = file.split(sep);
    if (floors.includes(feature) || !/\.tsx?$/.test(file)) continue;
    const others = imports.get(feature) ?? new Set();
    for (const [, other = ''] of readFileSync(join(src, file), 'utf8').matchAll(/'@\/(\w+)\//g)) {
      if (other !== feature && !floors.includes(other)) others.add(other);
    }
    imports.set(feature, others);
  }
  return imports;
}

test('no feature imports itself by way of others', () => {
  const imports = readImports();
  const done = new Set<string>();
  const rings: string[] = [];
  function follow(feature: string, way: string[]): void {
    // With the way [a, b, c], reaching b again gives "b → c → b"; a only led there and is cut off.
    if (way.includes(feature)) rings.push([...way.slice(way.indexOf(feature)), feature].join(' → '));
    else if (!done.has(feature)) {
      for (const next of imports.get(feature) ?? []) follow(next, [...way, feature]);
      // Marked only once all its imports have been followed, so later walks can skip it without
      // losing a ring.
      done.add(feature);
    }
  }
  for (const feature of imports.keys()) follow(feature, []);
  // If the pattern matched no import at all, there would be no rings either, and the test would
  // pass for nothing.
  expect([...imports.values()].some(({ size }) => size > 0)).toBe(true);
  expect(rings).toEqual([]);
});
