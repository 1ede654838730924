const { join } = require('node:path');

// React Native Web's `Animated` brings along animated lists, and with them all the code of lists, which no first
// screen needs. Nothing here animates a whole list.
const isAnimatedList = (name) => /\/Animated(Flat|Section)List$/.test(name);

const fileOf = (library, file) => join(__dirname, '../node_modules', library, file);
const lighter = new Map([
  // Its default build is for browsers without classes, and has helpers in their place.
  ['rxjs', fileOf('rxjs', 'dist/esm/index.js')],
  // The shapes alone, without the reader of SVG texts and files.
  ['react-native-svg', fileOf('react-native-svg', 'lib/module/elements.web.js')],
]);

/** What a browser gets in place of a module, if that is worth it. */
exports.lighterInBrowser = (name, platform) => {
  if (platform !== 'web') return undefined;
  if (isAnimatedList(name)) return { type: 'empty' };
  const filePath = lighter.get(name);
  return filePath && { type: 'sourceFile', filePath };
};
