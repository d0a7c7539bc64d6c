import { existsSync } from 'node:fs';
import { readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { sandboxSettings } from '@/environments/sandbox';
import { runExpo } from './run';

const OUTPUT = 'dist/phones';
const NATIVE_PROJECTS = ['ios', 'android'];

/** Each text occurs only in what its key names. */
const SANDBOX_MARKS = {
  "the sandbox's settings": sandboxSettings.COMMERCE_CLIENT_ID,
  'the recording stand-ins of the SDKs': 'stageVendorAnswer',
  'the made-up wallet': 'SandboxPaymentRequest',
  "the browser's stand-ins for the phone": 'x-mirror-',
};

/** Made-up settings: the release is built, not run. */
const releaseEnv = {
  ...Object.fromEntries(Object.keys(sandboxSettings).map((name) => [name, 'https://shop.example'])),
  APP_PACKAGE_NAME: 'example.shop',
  APPSFLYER_LINK_DOMAIN: 'links.shop.example',
  APP_VARIANT: 'release',
};

/** Compiles the release for both phones to Hermes bytecode, and makes sure that it holds nothing of the sandbox. */
export async function exportPhones() {
  await runExpo(['export', '--platform', 'ios', '--platform', 'android', '--output-dir', OUTPUT], releaseEnv);

  const bundles = (await readdir(OUTPUT, { recursive: true })).filter((file) => file.endsWith('.hbc'));
  if (bundles.length !== 2) throw new Error(`Expected a bundle for each phone, found ${bundles.length}`);
  for (const bundle of bundles) {
    const code = await readFile(join(OUTPUT, bundle), 'latin1');
    for (const [what, mark] of Object.entries(SANDBOX_MARKS)) {
      if (code.includes(mark)) throw new Error(`${bundle} holds ${what}`);
    }
  }
}

/** Generates both native projects, then leaves the working tree as it was. */
export async function prebuild() {
  const generated = NATIVE_PROJECTS.filter((folder) => !existsSync(folder));
  const manifest = await readFile('package.json');
  try {
    await runExpo(['prebuild', '--no-install']);
  } finally {
    await writeFile('package.json', manifest);
    for (const folder of generated) await rm(folder, { recursive: true, force: true });
  }
}
