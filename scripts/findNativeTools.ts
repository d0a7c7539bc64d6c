import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

/** Gradle starts with no older Java, and Android's build takes a warning of any later one for a failure. */
const JAVA_VERSIONS = { oldest: 17, latest: 23 };

/** The oldest that compiles the Swift of Expo's modules. The README names it, too. */
const XCODE_VERSION = '26.4';

/** Where Android Studio puts its SDK, and the Java that it has inside. */
const ANDROID_STUDIO: Partial<Record<NodeJS.Platform, { sdk: string[]; java: string[] }>> = {
  darwin: {
    sdk: ['~/Library/Android/sdk'],
    java: ['', '~'].map((owner) => `${owner}/Applications/Android Studio.app/Contents/jbr/Contents/Home`),
  },
  linux: {
    sdk: ['~/Android/Sdk', '~/Android/sdk'],
    java: [
      ...['/opt', '/usr/local', '~', '/snap/android-studio/current'].map((at) => `${at}/android-studio/jbr`),
      '/snap/android-studio/current/jbr',
      '~/.local/share/JetBrains/Toolbox/apps/android-studio/jbr',
    ],
  },
  win32: {
    sdk: ['~/AppData/Local/Android/Sdk'],
    java: ['C:/Program Files/Android/Android Studio/jbr'],
  },
};

interface Machine {
  platform: NodeJS.Platform;
  env: Record<string, string | undefined>;
  exists: (folder: string) => boolean;
  /** What a command prints, or an empty text where it fails. */
  ask: (command: string, option: string) => string;
}

const thisMachine: Machine = {
  platform: process.platform,
  env: process.env,
  exists: existsSync,
  ask(command, option) {
    const { status, stdout, stderr } = spawnSync(command, [option], { encoding: 'utf8' });
    return status === 0 ? stdout + stderr : '';
  },
};

function checkIosTools({ platform, ask }: Machine) {
  if (platform !== 'darwin') throw new Error('A build for iOS needs a Mac with Xcode.');
  // Where it finds none, Expo says how to set it up.
  const [, version = XCODE_VERSION] = /^Xcode ([\d.]+)/.exec(ask('xcodebuild', '-version')) ?? [];
  if (version.localeCompare(XCODE_VERSION, 'en', { numeric: true }) < 0)
    throw new Error(`A build for iOS needs Xcode ${XCODE_VERSION} or later, and this is ${version}.`);
  // Expo installs CocoaPods by itself, but a Mac's own Ruby is too old for it, and Homebrew brings another.
  if (!ask('pod', '--version') && !ask('brew', '--version'))
    throw new Error('A build for iOS needs CocoaPods: install Homebrew, and run `brew install cocoapods`.');
}

/** Android Studio sets no variables, so Gradle would find neither. */
function findAndroidTools({ platform, env, exists, ask }: Machine): Record<string, string> {
  const { sdk = [], java = [] } = ANDROID_STUDIO[platform] ?? {};
  const find = (folders: (string | undefined)[], accepts: (folder: string) => boolean) =>
    folders
      .map((folder) => folder?.replace(/^~/, () => homedir()))
      .find((folder) => folder && accepts(folder));

  const ANDROID_HOME = find([env.ANDROID_HOME, env.ANDROID_SDK_ROOT, ...sdk], exists);
  if (!ANDROID_HOME)
    throw new Error(
      'A build for Android needs its SDK: install Android Studio, or name the folder in ANDROID_HOME.',
    );

  const { oldest, latest } = JAVA_VERSIONS;
  const isFit = (command: string) => {
    const version = Number(/version "(\d+)/.exec(ask(command, '-version'))?.[1]);
    return version >= oldest && version <= latest;
  };
  if (isFit(env.JAVA_HOME ? join(env.JAVA_HOME, 'bin/java') : 'java')) return { ANDROID_HOME };
  const JAVA_HOME = find(java, (folder) => isFit(join(folder, 'bin/java')));
  if (!JAVA_HOME)
    throw new Error(
      `A build for Android needs Java ${oldest} to ${latest}: install JDK ${oldest}, and name it in JAVA_HOME.`,
    );
  return { ANDROID_HOME, JAVA_HOME };
}

/**
 * The variables that a native build needs. Without the tools, it would fail after minutes, and in the words of one that a
 * newcomer has never heard of.
 */
export function findNativeTools(build: 'ios' | 'android', machine = thisMachine): Record<string, string> {
  if (build === 'android') return findAndroidTools(machine);
  checkIosTools(machine);
  return {};
}
