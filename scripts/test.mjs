// Every check there is: types, lint, unit tests, the bundles of all three platforms, browser tests.
import { readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from './chromium.mjs';
import { makeNativeProjects } from './nativeProjects.mjs';
import { buildKitPage, buildPage, install, quietExpo, run } from './prepare.mjs';

/**
 * Each check adds to this through report(), and the exit code at the end depends on it alone.
 */
const total = { passed: 0, failed: 0 };

function report(name, { passed, failed }, output, startedAt) {
  total.passed += passed;
  total.failed += failed;
  const seconds = ((Date.now() - startedAt) / 1000).toFixed(0);
  console.log(`${failed ? 'FAILED' : 'ok    '} ${name} (${passed} passed, ${failed} failed, ${seconds} s)`);
  if (failed) console.log(output);
}

/** One check that passes or fails as a whole. */
async function check(name, work) {
  const startedAt = Date.now();
  const { code, output } = await work();
  report(name, code === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 }, output, startedAt);
}

/** A runner that writes its counts into a file; a runner that breaks off counts as one failure. */
async function tests(name, command, args, env, count) {
  const startedAt = Date.now();
  // The process id keeps two runs at the same time from reading each other's counts.
  const results = join(tmpdir(), `fotella-${name.replaceAll(' ', '-')}-${process.pid}.json`);
  const { code, output } = await run(command, args(results), { env: env(results) });
  // These zeros stay if the results are absent or not valid JSON; the exit code then decides
  // below.
  let counts = { passed: 0, failed: 0 };
  try {
    counts = count(JSON.parse(readFileSync(results, 'utf8')));
  } catch {}
  rmSync(results, { force: true });
  if (code !== 0 && counts.failed === 0) counts.failed = 1;
  // A runner that ends well but passed nothing counts as a failure: with code 0 and no results, 0
  // passed and 0 failed become 1 failed.
  if (code === 0 && counts.passed === 0) counts.failed = 1;
  report(name, counts, output, startedAt);
}

await install();

/**
 * A build gives back the text of its failure, or something falsy when it went well.
 */
const built = (name, build) =>
  check(name, async () => {
    const failure = await build();
    return { code: failure ? 1 : 0, output: failure ?? '' };
  });

/**
 * Not awaited here, so types, lint and unit tests run meanwhile. A failed build is only reported,
 * so what waits for it starts all the same.
 */
const page = built('web page', buildPage);

// The unit tests take the larger of two counts: a suite that breaks before its first test gives 0
// failed tests but 1 failed suite, hence 1.
await Promise.all([
  check('types', () => run('npm', ['run', '--silent', 'types'])),
  check('lint', () => run('npm', ['run', '--silent', 'lint'])),
  tests(
    'unit tests',
    'npx',
    (results) => ['jest', '--json', `--outputFile=${results}`],
    () => ({}),
    ({ numPassedTests, numFailedTests, numFailedTestSuites }) => ({
      passed: numPassedTests,
      failed: Math.max(numFailedTests, numFailedTestSuites),
    }),
  ),
  page.then(() =>
    check('phone bundles', () =>
      run('npx', ['expo', 'export', '-p', 'ios', '-p', 'android', '--output-dir', 'dist/phones'], {
        env: quietExpo,
      }),
    ),
  ),
  page.then(() => built('kit page', buildKitPage)),
  page.then(() => check('native projects', makeNativeProjects)),
]);

const browser = await chromium();
if (browser) {
  // Flaky tests failed at first and passed when repeated, so they count as passed.
  await tests(
    'browser tests',
    'npx',
    () => ['playwright', 'test', '--reporter=json'],
    (results) => ({ CHROMIUM: browser, PLAYWRIGHT_JSON_OUTPUT_NAME: results }),
    ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }),
  );
} else {
  await check('browser tests', async () => ({
    code: 1,
    output: 'They need Chromium: install the package "chromium", or name a browser in CHROMIUM.',
  }));
}

console.log(`${total.passed} passed, ${total.failed} failed`);
// The count itself would not do as exit code: systems that keep only its low 8 bits would turn 256
// failures into 0.
process.exit(total.failed ? 1 : 0);
