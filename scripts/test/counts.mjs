/** Ends the output of a test run with the tests that needed a second try, and one plain line that a program can read. */
export default class Counts {
  onTestRunEnd(modules, unhandledErrors) {
    const tests = modules.flatMap((module) => [...module.children.allTests()]);
    const count = (state) => tests.filter((test) => test.result().state === state).length;
    // A file that could not even be loaded has no tests, and yet it failed.
    const brokenFiles = modules.filter((module) => module.errors().length > 0).length;
    const failed = count('failed') + brokenFiles + unhandledErrors.length;
    for (const test of tests.filter((each) => each.diagnostic()?.retryCount))
      process.stdout.write(`\nTried twice: ${test.module.relativeModuleId} > ${test.fullName}`);
    process.stdout.write(`\n${count('passed')} passed, ${failed} failed\n`);
  }
}
