/*
 * Runs the type check, the linter, a trial export for Android and three test suites one after
 * another, and ends with a status for the shell. Two helpers share the counters: one takes a
 * tool's success as a single pass, the other reads vitest's JSON report and counts its tests one
 * by one. What failed is gathered in one list, which decides the exit status after the last step.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { Complaint, command, run, runQuietly, type Tool } from './run';
import { localEnvironment } from './settings';

/** The JSON report of a test run. */
type Report = {
  numPassedTests: number;
  testResults: { name: string; status: string; assertionResults: { status: string; fullName: string }[] }[];
};

/**
 * Everything that `npm test` checks, cheapest first. It goes on after a failure, so that one run finds all faults. The
 * last lines list and count them.
 */
command(async () => {
  const folder = mkdtempSync(join(tmpdir(), 'varno-check-'));
  // Hooked to the exit because `process.exit` at the end would skip a `finally`; such a handler
  // can do only synchronous work.
  process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
  let passed = 0;
  const failed: string[] = [];

  async function check(title: string, tool: Tool, parameters: string[], env: NodeJS.ProcessEnv = process.env) {
    console.log(`\n── ${title}`);
    try {
      await runQuietly(tool, parameters, { env });
      passed += 1;
    } catch (error) {
      console.error(error instanceof Complaint ? error.message : error);
      failed.push(title);
    }
  }

  async function test(title: string, more: string[] = []) {
    console.log(`\n── ${title}`);
    const file = join(folder, `${title}.json`);
    const code = await run('vitest', ['run', '--reporter=default', '--reporter=json', `--outputFile=${file}`, ...more]);
    const before = failed.length;
    if (existsSync(file)) {
      const { numPassedTests, testResults }: Report = JSON.parse(readFileSync(file, 'utf8'));
      passed += numPassedTests;
      for (const { name, status, assertionResults } of testResults) {
        const tests = assertionResults.filter((result) => result.status === 'failed');
        const path = relative('.', name);
        // A file that can't be loaded fails, but has no failed test.
        if (status === 'failed' && !tests.length) failed.push(path);
        failed.push(...tests.map(({ fullName }) => `${path}: ${fullName}`));
      }
    }
    // A run can fail without naming a test or a file, such as when it writes no report. Its title
    // is listed then, so that the failure still counts.
    if (code !== 0 && failed.length === before) failed.push(title);
  }

  await check('types', 'tsc', ['--noEmit', '-p', '.']);
  await check('lint', 'biome', ['check']);
  await test('unit tests');
  // The export goes into the temporary folder, as only its success matters here.
  const bundle = ['export', '-p', 'android', '--output-dir', join(folder, 'android')];
  await check('Hermes compilation', 'expo', bundle, {
    ...process.env,
    ...localEnvironment('http://localhost:8080'),
  });
  await test('the app on Android', ['--config', 'e2e/android/vitest.config.mts']);
  await test('journeys', ['--config', 'e2e/vitest.config.mts']);

  console.log();
  for (const name of failed) console.log(`✗ ${name}`);
  console.log(`${passed} passed, ${failed.length} failed`);
  process.exit(failed.length ? 1 : 0);
});
