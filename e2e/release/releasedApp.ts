import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { pick } from 'es-toolkit/object/pick';
import { sandboxSettings } from '@/environments/sandbox';
import { requiredSettings } from '@/environments/settings';
import { type AppSource, exportedApp } from '@/sandbox/host/appSource';
import { getCardKey } from '@/sandbox/payments/cardKey';

const FOLDER = 'dist/release';
/** The settings of the build, in the text of a text, as Expo writes them into the script. */
const MADE_UP_SETTINGS = /\\"settings\\":\{.*?\}/;

/** The sandbox's storefront asks for credentials, and shares its origin with the providers' pages. */
const neededBySandbox = [...requiredSettings, 'STOREFRONT_AUTH', 'STOREFRONT_HOME_URL'] as const;

/** The exported release, with the sandbox's settings in place of those that it was built with. */
export function releasedApp(given: 'every setting' | 'required settings'): AppSource {
  const app = exportedApp(FOLDER);
  const all = { ...sandboxSettings, ADYEN_PUBLIC_KEY: getCardKey().publicKey };
  const settings = JSON.stringify(given === 'every setting' ? all : pick(all, neededBySandbox));

  return {
    ...app,
    async files(request, response) {
      const { url = '', headers } = request;
      if (!url.endsWith('.js')) return app.files(request, response);
      const own = settings.replaceAll(sandboxSettings.STOREFRONT_URL, `http://${headers.host}`);
      const script = await readFile(join(FOLDER, url), 'utf8');
      response
        .writeHead(200, { 'content-type': 'text/javascript' })
        .end(script.replace(MADE_UP_SETTINGS, () => `\\"settings\\":${JSON.stringify(own).slice(1, -1)}`));
    },
  };
}
