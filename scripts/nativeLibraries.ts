// The lock file knows no native libraries. React Native brings them, and its build files tell their versions.
import { readFileSync } from 'node:fs';

/**
 * Gives the first group that the pattern captures. The path is relative, so the process has to run
 * in the folder that holds `node_modules`. The `m` flag lets `^` match at the start of each line,
 * not just of the file.
 */
function versionIn(file: string, pattern: string): string {
  const version = readFileSync(`node_modules/react-native/${file}`, 'utf8').match(
    new RegExp(pattern, 'm'),
  )?.[1];
  // The lists below are built on import, so a version that can't be found makes the import itself
  // fail rather than leave a gap in a list.
  if (!version) throw new Error(`${file} has no version at ${pattern}`);
  return version;
}

/**
 * For the key `okio`, a line `okio = "1.2.3"` gives 1.2.3. The equals sign must follow the key, so
 * a longer key that begins alike does not match.
 */
const ofGradle = (key: string) => versionIn('gradle/libs.versions.toml', `^${key} ?= ?"(.+)"`);
/**
 * The backslash is doubled so that one reaches the regular expression, where the dot then stands
 * for itself.
 */
const ofPod = (name: string) =>
  versionIn(`third-party-podspecs/${name}.podspec`, `spec\\.version = ['"](.+)['"]`);

/**
 * Licences and repositories are written by hand in the lists; only the versions follow the
 * installed React Native.
 */
const library = (name: string, version: string, licenses: string, repository: string) => ({
  name,
  version,
  licenses,
  repository: `https://github.com/${repository}`,
});

export const androidLibraries = [
  library('androidx.appcompat:appcompat', ofGradle('androidx-appcompat'), 'Apache-2.0', 'androidx/androidx'),
  library('com.facebook.fbjni:fbjni', ofGradle('fbjni'), 'Apache-2.0', 'facebookincubator/fbjni'),
  library('com.facebook.fresco:fresco', ofGradle('fresco'), 'MIT', 'facebook/fresco'),
  library('com.facebook.soloader:soloader', ofGradle('soloader'), 'Apache-2.0', 'facebook/SoLoader'),
  library('com.squareup.okhttp3:okhttp', ofGradle('okhttp'), 'Apache-2.0', 'square/okhttp'),
  library('com.squareup.okio:okio', ofGradle('okio'), 'Apache-2.0', 'square/okio'),
  library('org.jetbrains.kotlin:kotlin-stdlib', ofGradle('kotlin'), 'Apache-2.0', 'JetBrains/kotlin'),
];

/**
 * Folly's version is read from a Ruby helper instead of a podspec. The `\\s*` in its pattern also
 * spans a line break after the brace.
 */
export const iosLibraries = [
  library('boost', ofPod('boost'), 'BSL-1.0', 'boostorg/boost'),
  library('DoubleConversion', ofPod('DoubleConversion'), 'BSD-3-Clause', 'google/double-conversion'),
  library('fast_float', ofPod('fast_float'), 'MIT', 'fastfloat/fast_float'),
  library('fmt', ofPod('fmt'), 'MIT', 'fmtlib/fmt'),
  library('glog', ofPod('glog'), 'BSD-3-Clause', 'google/glog'),
  library(
    'RCT-Folly',
    versionIn('scripts/cocoapods/helpers.rb', `@@folly_config = \\{\\s*:version => '(.+)'`),
    'Apache-2.0',
    'facebook/folly',
  ),
];
