import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

const { BUNDLER_URL, WEB_BUILD = 'dist/web' } = process.env;

const changedAt = (path: string) => statSync(path).mtimeMs;

/** Tests drive what was built last, which may not be what the developer has just written. `command` makes the build. */
export function checkAge(folder: string, file: string, command: string): void {
  const built = join(folder, file);
  if (!existsSync(built)) throw new Error(`There is no build in ${folder}. Make one with "${command}".`);

  const builtAt = changedAt(built);
  const newer = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map((path) => join('src', path))
    .find(
      (path) => /\.(tsx?|png|mp4|ttf)$/.test(path) && !/\.test\./.test(path) && changedAt(path) > builtAt,
    );
  if (newer) process.stderr.write(`\n${folder} is older than ${newer}. Build it anew with "${command}".\n`);
}

export default function checkBuild(): void {
  if (!BUNDLER_URL) checkAge(WEB_BUILD, 'index.html', 'npm test web');
}
