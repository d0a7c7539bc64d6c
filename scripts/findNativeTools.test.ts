/*
 * Checks which variables a native build gets, and which error it throws, on made-up machines.
 * `machine` fills in a Mac with nothing installed, and each case adds only the folders that exist
 * and the answers that commands print, so no real tool is run.
 */
import { homedir } from 'node:os';
import { findNativeTools } from './findNativeTools';

/**
 * Built from the real home folder, because the search replaces a leading `~` with the same
 * `homedir()`.
 */
const SDK = `${homedir()}/Library/Android/sdk`;
const STUDIO = '/Applications/Android Studio.app/Contents/jbr/Contents/Home';
const java = (version: string) => `openjdk version "${version}" 2025-04-15`;
/** What Android Studio installs. */
const STUDIO_JAVA = { [`${STUDIO}/bin/java`]: java('21.0.6') };

type Machine = NonNullable<Parameters<typeof findNativeTools>[1]>;

const machine = ({
  platform = 'darwin',
  env = {},
  folders = [],
  answers = {},
}: Partial<Machine> & { folders?: string[]; answers?: Record<string, string> }): Machine => ({
  platform,
  env,
  exists: (folder) => folders.includes(folder),
  // The option is ignored, and an unlisted command answers with an empty text, as a failed one
  // does.
  ask: (command) => answers[command] ?? '',
});

// In the last case `/gone` does not exist, so the next variable's `/sdk` wins over the default
// folder.
test.each([
  [
    'Android Studio alone',
    { folders: [SDK], answers: STUDIO_JAVA },
    { ANDROID_HOME: SDK, JAVA_HOME: STUDIO },
  ],
  [
    'a Java on the path',
    { folders: [SDK], answers: { ...STUDIO_JAVA, java: java('17.0.15') } },
    { ANDROID_HOME: SDK },
  ],
  [
    'both named',
    {
      folders: ['/sdk', SDK],
      env: { ANDROID_HOME: '/gone', ANDROID_SDK_ROOT: '/sdk', JAVA_HOME: '/jdk' },
      answers: { ...STUDIO_JAVA, '/jdk/bin/java': java('17.0.15') },
    },
    { ANDROID_HOME: '/sdk' },
  ],
])('Gradle is told where its tools are: %s', (_, found, variables) => {
  expect(findNativeTools('android', machine(found))).toEqual(variables);
});

// Only the first number counts: `1.8.0_202` reads as 1, below 17, and 24 is above 23.
test.each([
  ['1.8.0_202', STUDIO],
  ['17', undefined],
  ['23.0.2', undefined],
  ['24', STUDIO],
])("Android Studio's Java stands in for one that is too old or too new: %s", (version, JAVA_HOME) => {
  const found = machine({
    folders: [SDK],
    env: { JAVA_HOME: '/jdk' },
    answers: { ...STUDIO_JAVA, '/jdk/bin/java': java(version), java: java('17') },
  });
  // `toEqual` treats an undefined JAVA_HOME like a missing one.
  expect(findNativeTools('android', found)).toEqual({ ANDROID_HOME: SDK, JAVA_HOME });
});

test.each([
  ['android', {}, 'install Android Studio'],
  ['android', { folders: [SDK] }, 'install JDK 17'],
  ['android', { folders: [SDK], answers: { [`${STUDIO}/bin/java`]: java('25.0.1') } }, 'needs Java 17 to 23'],
  ['ios', { platform: 'linux' }, 'a Mac with Xcode'],
  ['ios', {}, 'needs CocoaPods'],
  ['ios', { answers: { xcodebuild: 'Xcode 26.3\nBuild version 17C529' } }, 'needs Xcode 26.4'],
] as const)('a build for %s says before it begins what is missing: %j', (build, found, words) => {
  // The copy turns the readonly list of `as const` into the mutable one that `machine` takes.
  expect(() =>
    findNativeTools(build, machine({ ...found, folders: [...('folders' in found ? found.folders : [])] })),
  ).toThrow(words);
});

// Versions compare by number, so 26.10 is later than 26.4.
test('Expo installs CocoaPods where there is Homebrew', () => {
  expect(
    findNativeTools('ios', machine({ answers: { brew: 'Homebrew 5.0.1', xcodebuild: 'Xcode 26.10' } })),
  ).toEqual({});
});
