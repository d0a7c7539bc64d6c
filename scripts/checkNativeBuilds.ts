import { existsSync } from 'node:fs';
import { readdir, readFile, rm } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { sandboxSettings } from '@/environments/sandbox';
import { generateNativeProjects } from './generateNativeProjects';
import { releaseEnv } from './releaseEnv';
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

async function checkManifests() {
  const manifest = await readFile('android/app/src/main/AndroidManifest.xml', 'utf8');
  for (const scheme of ['tel', 'mailto']) {
    if (!manifest.includes(`android:scheme="${scheme}"`))
      throw new Error(`Android cannot open ${scheme}: links`);
  }
  const project = (await readdir('ios')).find((name) => name.endsWith('.xcodeproj')) ?? '';
  const plist = await readFile(join('ios', basename(project, '.xcodeproj'), 'Info.plist'), 'utf8');
  if (plist.includes('NSMotionUsageDescription'))
    throw new Error('iOS lists a use of motion that the app has not');
}

/** Generates both native projects, then leaves the working tree as it was. */
export async function prebuild() {
  const generated = NATIVE_PROJECTS.filter((folder) => !existsSync(folder));
  try {
    await generateNativeProjects();
    await checkManifests();
  } finally {
    for (const folder of generated) await rm(folder, { recursive: true, force: true });
  }
}
