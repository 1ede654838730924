import { defineConfig } from 'knip/config';

// `npm run unused` looks twice: at everything, and with `--production` at the app alone, so that no test keeps dead code
// alive. The second look takes the patterns that end in "!".
export default defineConfig(({ production }) => ({
  entry: [
    // The bundler and Jest's resolver take these in place of the file that is imported. Their exports are that file's,
    // as `scripts/lint/browserTwins.test.ts` holds, and are judged there. Two stand in for none.
    'src/**/*.web.{ts,tsx}!',
    '!src/platform/phone/{identity,switchOn}.web.ts',
    // `@offered` (below) from the first to the last line.
    'src/HomeDeviceInventory/ui/buttons.ts!',
    'src/QBHPlusMobile/benefits/MyBenefitIcons.tsx!',
    'src/dashboard/cards/CollectionCard.tsx!',
    'src/diagnostics/notices/useNotifications.ts!',
    'src/diagnostics/sdkServer/clientDescriptor.ts!',
    'src/protection/plan/ProtectionCard.tsx!',
    '{src,backend,scripts,e2e}/**/*.test.{ts,tsx}',
    // Only the type check reads these.
    'src/**/*.typetest.ts',
    // Bundled for `npm run measure`.
    'scripts/skeleton/index.tsx',
    // Started by `exec`, so that they end with npm.
    '{backend/server,scripts/{start,preview,measure}}.ts',
    // Run by hand.
    'scripts/drawTrendingPictures.ts',
  ],
  project: [
    'src/**/*.{ts,tsx}!',
    // Help for tests.
    '!src/{testing/**,content/lists/testItems.ts}!',
    '{backend,scripts,e2e}/**/*.{ts,tsx,cjs}',
    '*.{ts,js}',
  ],
  // `@offered` marks, each with its reason, what a module offers for the sake of a whole set (every event of a family,
  // every call of an SDK, a selector for every slice) although no screen of this build asks for it.
  tags: ['-offered'],
  // A mark on something that is in use again has to go. Tests don't count as use.
  treatTagHintsAsErrors: true,
  // What a test looks at inside a module is in use there.
  ignoreExportsUsedInFile: production,
  ignoreIssues: {
    // The gateway's enumerations, whole: most of them the app only reads as texts in answers.
    'src/config/schemaEnums.ts': ['exports', 'types'],
  },
  // Jest's own reporters, in the version that Jest brings.
  ignoreDependencies: ['@jest/reporters'],
  // One thing may have two names where two areas know it by different words; both must be in use.
  exclude: ['duplicates'],
}));
