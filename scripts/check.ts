import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Complaint, command, run, runQuietly } from './run';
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
    try {
      await runQuietly('npx', parameters, { env });
      passed += 1;
    } catch (error) {
      console.error(error instanceof Complaint ? error.message : error);
      failed += 1;
    }
  }

  async function test(title: string, more: string[]) {
    console.log(`\n── ${title}`);
    const report = join(folder, `${title}.json`);
    const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${report}`];
    const code = await run('npx', ['vitest', 'run', ...reporters, ...more]);
    const counted = existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')) : {};
    passed += counted.numPassedTests ?? 0;
    // A file that cannot be read fails the run without failing a test.
    failed += counted.numFailedTests || (code === 0 ? 0 : 1);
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
