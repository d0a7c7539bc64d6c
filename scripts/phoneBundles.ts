import { memoize } from 'es-toolkit/function/memoize';
import { releaseEnv } from './releaseEnv';
import { runExpo } from './run';

const BUNDLES = {
  ios: { platform: 'ios', isRelease: false, entry: 'index.ts' },
  android: { platform: 'android', isRelease: false, entry: 'index.ts' },
  'ios-release': { platform: 'ios', isRelease: true, entry: 'index.ts' },
  'android-release': { platform: 'android', isRelease: true, entry: 'index.ts' },
  /** For the benchmark. */
  empty: { platform: 'android', isRelease: true, entry: 'testing/emptyApp.tsx' },
};

export type BundleName = keyof typeof BUNDLES;

export const bundlePath = (name: BundleName) => `dist/bundles/${name}.js`;

/** Builds a script as Xcode and Gradle do, before Hermes compiles it. Several steps of a run can ask for one. */
const buildBundle = memoize(async (name: BundleName) => {
  const { platform, isRelease, entry } = BUNDLES[name];
  const options = {
    platform,
    dev: !isRelease,
    // That is left to Hermes.
    minify: false,
    'entry-file': entry,
    'bundle-output': bundlePath(name),
  };
  const args = Object.entries(options).flatMap(([option, value]) => [`--${option}`, String(value)]);
  await runExpo(['export:embed', ...args], isRelease ? releaseEnv : undefined);
});

/** Builds those named, or what `e2e/phones` runs. */
export async function buildPhoneBundles(names: BundleName[] = ['ios', 'android', 'android-release']) {
  for (const name of names) await buildBundle(name);
}
