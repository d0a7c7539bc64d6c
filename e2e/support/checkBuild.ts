import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

const { BUNDLER_URL, WEB_BUILD = 'dist/web' } = process.env;

const changedAt = (path: string) => statSync(path).mtimeMs;

/** The journeys drive what was built last, which may not be what the developer has just written. */
export default function checkBuild(): void {
  if (BUNDLER_URL) return;
  const page = join(WEB_BUILD, 'index.html');
  if (!existsSync(page)) throw new Error(`There is no build in ${WEB_BUILD}. Make one with "npm test web".`);

  const builtAt = changedAt(page);
  const newer = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .map((file) => join('src', file))
    .find(
      (file) => /\.(tsx?|png|mp4|ttf)$/.test(file) && !/\.test\./.test(file) && changedAt(file) > builtAt,
    );
  if (newer)
    process.stderr.write(`\n${WEB_BUILD} is older than ${newer}. Build it anew with "npm test web".\n`);
}
