const { DefaultReporter } = require('@jest/reporters');

/** Names a test file only when it has failed or has logged something, so that a green run is its summary. */
module.exports = class QuietReporter extends DefaultReporter {
  printTestFileHeader(path, config, result) {
    const hasFailed = result.numFailingTests > 0 || result.testExecError;
    if (hasFailed || result.console?.length) super.printTestFileHeader(path, config, result);
  }
};
