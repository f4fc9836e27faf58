import { type SpawnOptions, spawn } from 'node:child_process';

/** Something that the person at the keyboard can mend: shown as one sentence, without a stack. */
export class Complaint extends Error {}

/** Runs a program of this project or of the machine, and answers its exit code. */
export function run(command: string, parameters: string[], options: SpawnOptions = {}): Promise<number> {
  return new Promise((resolve, reject) => {
    const child = spawn(command, parameters, { stdio: 'inherit', ...options });
    child.on('error', reject);
    child.on('exit', (code) => resolve(code ?? 1));
  });
}

/** As `run`, silent unless it fails. */
export async function runQuietly(command: string, parameters: string[], options: SpawnOptions = {}) {
  const child = spawn(command, parameters, { ...options, stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  const keep = (text: Buffer) => {
    output += text;
  };
  child.stdout?.on('data', keep);
  child.stderr?.on('data', keep);
  const code = await new Promise<number | null>((resolve, reject) => {
    child.on('error', reject);
    child.on('close', resolve);
  });
  if (code !== 0) throw new Complaint(`${command} ${parameters.join(' ')} failed:\n${output}`);
}

/** Starts a command's work; a complaint ends it with its sentence alone. */
export async function command(work: () => Promise<unknown>) {
  try {
    await work();
  } catch (error) {
    console.error(error instanceof Complaint ? error.message : error);
    process.exit(1);
  }
}
