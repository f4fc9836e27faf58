import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { command, run } from './run';
import { localEnvironment } from './settings';

/**
 * Everything that `npm test` checks, cheapest first. All of it runs, so that one run tells all that is wrong; the
 * last line counts it.
 */
command(async () => {
  const folder = mkdtempSync(join(tmpdir(), 'varno-check-'));
  const environment = { ...process.env, ...localEnvironment('http://localhost:8080') };
  let passed = 0;
  let failed = 0;

  async function check(title: string, parameters: string[], env: NodeJS.ProcessEnv = process.env) {
    console.log(`\n── ${title}`);
    const code = await run('npx', parameters, { env });
    if (code === 0) passed += 1;
    else failed += 1;
    return code;
  }

  /** Counts the single tests, not the run. */
  async function test(title: string, parameters: string[]) {
    const report = join(folder, `${title}.json`);
    const before = { passed, failed };
    const code = await check(title, [
      'vitest',
      'run',
      '--reporter=default',
      '--reporter=json',
      `--outputFile.json=${report}`,
      ...parameters,
    ]);
    try {
      const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(report, 'utf8'));
      passed = before.passed + numPassedTests;
      // A file that cannot be read fails the run without failing a test.
      failed = before.failed + Math.max(numFailedTests, code === 0 ? 0 : 1);
    } catch {
      // Without a report the run itself is what was counted.
    }
  }

  await check('types', ['tsc', '--noEmit', '-p', '.']);
  await check('lint', ['biome', 'check']);
  await test('unit tests', []);
  await check(
    'Android bundle',
    ['expo', 'export', '-p', 'android', '--output-dir', join(folder, 'android')],
    environment,
  );
  await test('journeys', ['--config', 'e2e/vitest.config.mts']);
  rmSync(folder, { recursive: true });

  console.log(`\n${passed} passed, ${failed} failed`);
  process.exitCode = failed ? 1 : 0;
});
