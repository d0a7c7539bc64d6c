import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { spawnExpo } from './expo';

async function succeeds(child: ChildProcess, name: string) {
  const [code] = await once(child, 'exit');
  if (code !== 0) throw new Error(`${name} failed`);
}

/** Runs a shell command with its output shown. */
export const run = (command: string) => succeeds(spawn(command, { shell: true, stdio: 'inherit' }), command);

/** Runs an Expo command, and gives its output, which is shown only when it fails. */
export async function runExpo(args: string[], env?: Record<string, string>) {
  const child = spawnExpo(args, { env: { CI: '1', ...env }, stdio: ['ignore', 'pipe', 'inherit'] });
  let output = '';
  child.stdout?.on('data', (chunk) => {
    output += chunk;
  });
  await succeeds(child, `expo ${args.join(' ')}`).catch((error) => {
    console.error(output);
    throw error;
  });
  return output;
}
