import { releaseEnv } from './releaseEnv';
import { runExpo } from './run';

const BUNDLES = {
  ios: { platform: 'ios', isRelease: false },
  android: { platform: 'android', isRelease: false },
  'android-release': { platform: 'android', isRelease: true },
};

export type BundleName = keyof typeof BUNDLES;

export const bundlePath = (name: string) => `dist/bundles/${name}.js`;

/** Builds the scripts that `e2e/phones` runs: what a phone gets, before Hermes compiles it. */
export async function buildPhoneBundles() {
  for (const [name, { platform, isRelease }] of Object.entries(BUNDLES)) {
    const options = {
      platform,
      dev: !isRelease,
      'entry-file': 'index.ts',
      'bundle-output': bundlePath(name),
    };
    const args = Object.entries(options).flatMap(([option, value]) => [`--${option}`, String(value)]);
    await runExpo(['export:embed', ...args], isRelease ? releaseEnv : undefined);
  }
}
