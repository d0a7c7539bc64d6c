import { homedir } from 'node:os';
import { findNativeTools } from './findNativeTools';

const SDK = `${homedir()}/Library/Android/sdk`;
const STUDIO = '/Applications/Android Studio.app/Contents/jbr/Contents/Home';
const JDK_17 = 'openjdk version "17.0.15" 2025-04-15';
const JDK_8 = 'java version "1.8.0_202"';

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
  ask: (command) => answers[command] ?? '',
});

test.each([
  ['Android Studio alone', { folders: [SDK, STUDIO] }, { ANDROID_HOME: SDK, JAVA_HOME: STUDIO }],
  ['a Java on the path', { folders: [SDK, STUDIO], answers: { java: JDK_17 } }, { ANDROID_HOME: SDK }],
  [
    'a Java that is too old',
    {
      folders: [SDK, STUDIO],
      env: { JAVA_HOME: '/jdk8' },
      answers: { '/jdk8/bin/java': JDK_8, java: JDK_17 },
    },
    { ANDROID_HOME: SDK, JAVA_HOME: STUDIO },
  ],
  [
    'both named',
    {
      folders: ['/sdk', SDK, STUDIO],
      env: { ANDROID_HOME: '/gone', ANDROID_SDK_ROOT: '/sdk', JAVA_HOME: '/jdk' },
      answers: { '/jdk/bin/java': JDK_17 },
    },
    { ANDROID_HOME: '/sdk' },
  ],
])('Gradle is told where its tools are: %s', (_, found, variables) => {
  expect(findNativeTools('android', machine(found))).toEqual(variables);
});

test.each([
  ['android', {}, 'install Android Studio'],
  ['android', { folders: [SDK] }, 'install JDK 17'],
  ['ios', { platform: 'linux' }, 'a Mac with Xcode'],
  ['ios', {}, 'needs CocoaPods'],
  ['ios', { answers: { xcodebuild: 'Xcode 26.3\nBuild version 17C529' } }, 'needs Xcode 26.4'],
] as const)('a build for %s says before it begins what is missing: %j', (build, found, words) => {
  expect(() =>
    findNativeTools(build, machine({ ...found, folders: [...('folders' in found ? found.folders : [])] })),
  ).toThrow(words);
});

test('Expo installs CocoaPods where there is Homebrew', () => {
  expect(
    findNativeTools('ios', machine({ answers: { brew: 'Homebrew 5.0.1', xcodebuild: 'Xcode 26.10' } })),
  ).toEqual({});
});
