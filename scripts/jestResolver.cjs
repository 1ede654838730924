const { existsSync } = require('node:fs');
const resolve = require('@react-native/jest-preset/jest/resolver');

const facility = /[\\/]src[\\/]platform[\\/][^\\/]+[\\/]index(?=\.tsx?$)/;

/** Tests run on the simulated phone: of each facility they get `index.web.ts`, as the browser does. */
module.exports = (path, options) => {
  const file = resolve(path, options);
  if (!facility.test(file)) return file;
  const simulated = ['.web.ts', '.web.tsx'].map((ending) => file.replace(/\.tsx?$/, ending));
  return simulated.find((candidate) => existsSync(candidate)) ?? file;
};
