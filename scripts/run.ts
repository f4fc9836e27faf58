import { type ChildProcess, type SpawnOptions, spawn } from 'node:child_process';
import { resolve } from 'node:path';

/** An error that the user of the command can fix. Only its message is shown, without a stack. */
export class Complaint extends Error {}

const tools = {
  biome: '@biomejs/biome/bin/biome',
  expo: 'expo/bin/cli',
  tsc: 'typescript/bin/tsc',
  tsx: 'tsx/dist/cli.mjs',
  vitest: 'vitest/vitest.mjs',
};
export type Tool = keyof typeof tools;

/** Starts a tool of this project, and stops it when this process ends. */
export function start(tool: Tool, parameters: string[], options: SpawnOptions): ChildProcess {
  const child = spawn(process.execPath, [resolve('node_modules', tools[tool]), ...parameters], options);
  const stop = () => child.kill();
  process.on('exit', stop);
  child.on('exit', () => process.off('exit', stop));
  return child;
}

const ending = (child: ChildProcess) =>
  new Promise<number>((resolve, reject) => {
    child.on('error', reject);
    child.on('close', (code) => resolve(code ?? 1));
  });

/** Runs a tool and returns its exit code. */
export const run = (tool: Tool, parameters: string[], options: SpawnOptions = {}): Promise<number> =>
  ending(start(tool, parameters, { stdio: 'inherit', ...options }));

/** As `run`, silent unless it fails. */
export async function runQuietly(tool: Tool, parameters: string[], options: SpawnOptions = {}) {
  const child = start(tool, parameters, { ...options, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  const keep = (text: Buffer) => {
    output += text;
  };
  child.stdout?.on('data', keep);
  child.stderr?.on('data', keep);
  if ((await ending(child)) !== 0) throw new Complaint(`${tool} ${parameters.join(' ')} failed:\n${output}`);
}

/** Makes this process exit when it or its npm is stopped, which also stops the tools that it has started. */
function endWhole() {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => process.exit(130));
  if (!process.env.npm_lifecycle_event) return;
  // When npm is killed, its command would go on running and keep its port.
  const parent = process.ppid;
  setInterval(() => process.ppid !== parent && process.exit(130), 1000).unref();
}

/** Runs a command. After a `Complaint` it prints only the message. */
export async function command(work: () => Promise<unknown>) {
  endWhole();
  try {
    await work();
  } catch (error) {
    console.error(error instanceof Complaint ? error.message : error);
    process.exit(1);
  }
}
