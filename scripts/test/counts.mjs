/**
 * Prints at the end of a test run which tests needed a retry or were skipped for a reason, and one line in a
 * machine-readable format.
 */
export default class Counts {
  onTestRunEnd(modules, unhandledErrors) {
    const tests = modules.flatMap((module) => [...module.children.allTests()]);
    const count = (state) => tests.filter((test) => test.result().state === state).length;
    // A file that couldn't be loaded contains no tests, but counts as failed.
    const brokenFiles = modules.filter((module) => module.errors().length > 0).length;
    const failed = count('failed') + brokenFiles + unhandledErrors.length;
    for (const test of tests.filter((each) => each.diagnostic()?.retryCount)) {
      process.stdout.write(`\nTried twice: ${test.module.relativeModuleId} > ${test.fullName}`);
      for (const { stack } of test.result().errors ?? [])
        process.stdout.write(`\n${stack?.replace(/\n.*node_modules.*/g, '')}`);
    }
    for (const test of tests.filter((each) => each.result().note))
      process.stdout.write(`\nSkipped: ${test.module.relativeModuleId} > ${test.fullName} (${test.result().note})`);
    process.stdout.write(`\n${count('passed')} passed, ${failed} failed\n`);
  }
}
