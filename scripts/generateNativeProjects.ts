import { readFile, writeFile } from 'node:fs/promises';
import { runExpo } from './run';

/** Expo's prebuild, without the scripts that it would add to package.json. */
export async function generateNativeProjects(args: string[] = [], env?: Record<string, string>) {
  const manifest = await readFile('package.json');
  try {
    await runExpo(['prebuild', '--no-install', ...args], env);
  } finally {
    await writeFile('package.json', manifest);
  }
}
