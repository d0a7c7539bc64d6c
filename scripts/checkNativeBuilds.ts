/*
 * Checks that releases can be built as intended, and throws at the first thing that is wrong.
 * `compileReleases` builds the JavaScript of both phones and searches the bytecode for marks of
 * the sandbox. `prebuild` generates the native projects and searches their files for what the
 * config plugins, patches and icons should have left there. Most checks look for plain text, so a
 * change in how a generator words its output can fail them too.
 */
import { existsSync } from 'node:fs';
import { readdir, readFile, rm } from 'node:fs/promises';
import { basename, join } from 'node:path';
import { capitalize } from 'es-toolkit/string/capitalize';
import { AndroidConfig, IOSConfig } from 'expo/config-plugins';
import { URL_SCHEME } from '@/environments/createEnvironment';
import { sandboxSettings } from '@/environments/sandbox';
import { expo } from '../package.json';
import { generateNativeProjects } from './generateNativeProjects';
import { buildPhoneBundles, bundlePath } from './phoneBundles';
import { releaseEnv } from './releaseEnv';
import { run, runExpo } from './run';

const NATIVE_PROJECTS = ['ios', 'android'];

/** Each text occurs only in what its key names. */
const SANDBOX_MARKS = {
  "the sandbox's settings": sandboxSettings.COMMERCE_CLIENT_ID,
  'the recording stand-ins of the SDKs': 'stageVendorAnswer',
  'the made-up wallet': 'SandboxPaymentRequest',
  "the browser's stand-ins for the phone": 'x-mirror-',
  'the developer menu': 'Set Expired Token',
  'the design-system showcase': 'TRIGGER ANIMATION',
};

const HERMES_FOLDERS: Partial<Record<NodeJS.Platform, string>> = {
  linux: 'linux64-bin',
  darwin: 'osx-bin',
  win32: 'win64-bin',
};

/** Compiles the release for both phones to Hermes bytecode, and makes sure that it holds nothing of the sandbox. */
export async function compileReleases() {
  // `as const` keeps the exact names, which also make the paths of the compiled files below.
  const releases = ['ios-release', 'android-release'] as const;
  await buildPhoneBundles([...releases]);

  const compiler = `node_modules/hermes-compiler/hermesc/${HERMES_FOLDERS[process.platform]}/hermesc`;
  for (const release of releases) {
    const compiled = `dist/bundles/${release}.hbc`;
    await run(`${compiler} -w -O -emit-binary -out ${compiled} ${bundlePath(release)}`);
    // Latin-1 turns every byte into one character, so binary code can be searched for ASCII text
    // without a decoding step that could garble it.
    const code = await readFile(compiled, 'latin1');
    for (const [what, mark] of Object.entries(SANDBOX_MARKS)) {
      if (code.includes(mark)) throw new Error(`${compiled} holds ${what}`);
    }
  }
}

const readManifest = () => readFile('android/app/src/main/AndroidManifest.xml', 'utf8');

async function findIosProject() {
  // Gives the path without its ending: `ios/App.xcodeproj` becomes `ios/App`. That is the folder
  // of the app's own files, and with the ending put back it is the project.
  const project = (await readdir('ios')).find((name) => name.endsWith('.xcodeproj')) ?? '';
  return join('ios', basename(project, '.xcodeproj'));
}

async function checkManifests() {
  const manifest = await readManifest();
  const plist = await readFile(join(await findIosProject(), 'Info.plist'), 'utf8');
  // Both platforms want the schemes declared that the app asks about or opens, each in its own
  // file.
  for (const scheme of ['tel', 'mailto']) {
    if (!manifest.includes(`android:scheme="${scheme}"`))
      throw new Error(`Android cannot open ${scheme}: links`);
    if (!plist.includes(`<string>${scheme}</string>`)) throw new Error(`iOS cannot open ${scheme}: links`);
  }
  if (!manifest.includes('PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'))
    throw new Error('Android 16 would turn the app on tablets');
  // The store refuses a release without it, as the location library could ask for motion.
  if (!plist.includes('NSMotionUsageDescription')) throw new Error('iOS lacks a text for the use of motion');
  if (!plist.includes('UIApplicationSceneManifest')) throw new Error('iOS 27 would stop the app at launch');
}

/** What a native project declares to locate the shopper while the app is closed. */
const BACKGROUND_LOCATION = [
  /"UIBackgroundModes":\s*\[[^\]]*"location"/,
  /"NSLocationAlwaysAndWhenInUseUsageDescription"/,
  /"android.permission.ACCESS_BACKGROUND_LOCATION"/,
];

/** What a release may ask Android for. Google Play wants a reason for some, and refuses what nothing needs. */
const PERMISSIONS = [
  ...['INTERNET', 'ACCESS_NETWORK_STATE', 'ACCESS_WIFI_STATE', 'VIBRATE', 'CAMERA'],
  ...['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'USE_BIOMETRIC', 'USE_FINGERPRINT'],
  ...['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE', 'DETECT_SCREEN_CAPTURE'],
  ...['POST_NOTIFICATIONS', 'RECEIVE_BOOT_COMPLETED'],
].map((name) => `android.permission.${name}`);

/** The manifests that Gradle merges into the app's. */
async function findLibraryManifests() {
  const packages = await readdir('node_modules');
  const scoped = packages
    .filter((name) => name.startsWith('@'))
    .map(async (scope) => (await readdir(join('node_modules', scope))).map((name) => join(scope, name)));
  return [...packages, ...(await Promise.all(scoped)).flat()]
    .map((name) => join('node_modules', name, 'android/src/main/AndroidManifest.xml'))
    .filter((path) => existsSync(path));
}

/**
 * Takes the JSON that the config command prints. Each permission that the app or a library asks
 * for must be listed in `PERMISSIONS` or blocked in the config, so a new library cannot bring one
 * in unnoticed.
 */
async function checkPermissions(release: string) {
  const { android, _internal } = JSON.parse(release);
  const own: { $: Record<string, string> }[] =
    _internal.modResults.android.manifest.manifest['uses-permission'];
  // Pairs of who asks and for what, so that the error can name the library's manifest.
  const asked = own.map(({ $ }) => ['the app', $['android:name'] ?? '']);
  for (const path of await findLibraryManifests()) {
    const manifest = await readFile(path, 'utf8');
    // `[^>]*` stays within one tag, so the name may follow other attributes but is never taken
    // from the next element.
    for (const [, name = ''] of manifest.matchAll(/<uses-permission[^>]*android:name="([^"]+)"/g))
      asked.push([path, name]);
  }
  for (const [who, name = ''] of asked) {
    if (!PERMISSIONS.includes(name) && !android.blockedPermissions.includes(name))
      throw new Error(`A release would ask Android for ${name}, by ${who}: name it as used or as blocked`);
  }
}

/**
 * Only the names count here; the values of the entitlements are not looked at.
 */
const readEntitlements = (config: string) =>
  Object.keys(JSON.parse(config)._internal.modResults.ios.entitlements);

/** Writes no files, as a release's projects would take the place of the development build's. */
async function checkDeclarations() {
  const declare = ['config', '--type', 'introspect', '--json'];
  // The same command runs twice, as a release and further down as a development build, because the
  // config depends on the environment.
  const release = await runExpo(declare, releaseEnv);
  await checkPermissions(release);
  // The patterns are tried on the raw JSON text. For a release one match is too many, while a
  // development build below must match all three.
  if (BACKGROUND_LOCATION.some((mark) => mark.test(release)))
    throw new Error('The stores would refuse a release that declares background location and never uses it');
  const missing = ['aps-environment', 'com.apple.developer.associated-domains'].filter(
    (name) => !readEntitlements(release).includes(name),
  );
  if (missing.length > 0) throw new Error(`A release for iOS lacks ${missing}`);
  // A user name with a dot shows that it is made fit for an id: the dot has to come out as a
  // hyphen, as dots separate the parts of a bundle id.
  const development = await runExpo(declare, { USER: 'jo.doe' });
  if (!JSON.parse(development).ios.bundleIdentifier.endsWith('.jo-doe'))
    throw new Error('Only one free Apple account could sign a development build, as its id would be taken');
  // Takes the first entitlement, if there is one. It is undefined only when the list is empty, so
  // a single entry fails the check.
  const [paid] = readEntitlements(development);
  if (paid) throw new Error(`A free Apple account could not sign a development build with ${paid}`);
  if (!BACKGROUND_LOCATION.every((mark) => mark.test(development)))
    throw new Error('A development build could not ask for the location at all times');
}

async function checkGradle() {
  if (!(await readFile('android/gradle.properties', 'utf8')).includes('jvmargs=-Xmx4096m'))
    throw new Error('Gradle would run out of memory in a release');
  // With the `m` flag `^` matches at the start of a line, so an indented `plugins` block inside
  // another one does not count. `[^}]*` keeps the search inside the block.
  if (!/^plugins \{[^}]*foojay-resolver/m.test(await readFile('android/settings.gradle', 'utf8')))
    throw new Error('Gradle could not compile with the Java of Android Studio alone');
}

/** Whether a native project would link the library as it was published, whatever a patch does to its source. */
const isLinkedPrebuilt = {
  // On iOS whatever is not listed counts as prebuilt. On Android a library must also carry Expo's
  // module config.
  ios: (module: string) => !expo.autolinking.ios.buildFromSource.includes(module),
  android: (module: string) =>
    // Only Expo's own libraries come built.
    existsSync(`node_modules/${module}/expo-module.config.json`) &&
    !expo.autolinking.android.buildFromSource.includes(module),
};

/**
 * Makes sure of two things for each patch: that it has been applied to the installed source, and
 * that the native build compiles this source at all.
 */
async function checkPatches() {
  for (const name of await readdir('patches')) {
    const patch = await readFile(join('patches', name), 'utf8');
    // A patch is taken to change a single file: the path comes from the first `+++ b/` line, and
    // all added lines are looked for in that file.
    const [, file = ''] = /^\+\+\+ b\/(.+)$/m.exec(patch) ?? [];
    const source = await readFile(file, 'utf8');
    // Takes the lines that start with a plus and drops the sign; the lookahead leaves out the `+++
    // ` header.
    const added = [...patch.matchAll(/^\+(?!\+\+ )(.*)$/gm)].map(([, line = '']) => line);
    if (!added.every((line) => source.includes(line)))
      throw new Error(`${file} lacks what patches/${name} does: \`npm ci\` applies it`);

    for (const platform of ['ios', 'android'] as const) {
      // `node_modules/expo-thing/ios/Thing.swift` gives `expo-thing`, and a scope stays part of
      // the name. A file outside the platform's folder gives no module and is passed over.
      const [, module] = new RegExp(`^node_modules/(.+?)/${platform}/`).exec(file) ?? [];
      if (module && isLinkedPrebuilt[platform](module))
        throw new Error(
          `${platform} would link ${module} without ${name}: name it in expo.autolinking.${platform}.buildFromSource`,
        );
    }
  }
}

/** Whether the clients that send the app's requests are the ones that `withNetworkClients` sets up. */
async function checkNetworkClients() {
  const application = await AndroidConfig.Paths.getMainApplicationAsync(process.cwd());
  // The order in the pattern counts: the client factory must be set before React Native is loaded.
  // The `s` flag lets `.` run across lines.
  if (!/setOkHttpClientFactory.*OneShotBody\(body\).*loadReactNative/s.test(application.contents))
    throw new Error('Android could send a press twice');
  const { contents } = IOSConfig.Paths.getAppDelegate(process.cwd());
  // `[^}]*` ends at the first closing brace, so the cache must be switched off inside the
  // provider's own block.
  if (!/setCustomURLSessionConfigurationProvider[^}]*urlCache = nil/.test(contents))
    throw new Error('iOS would keep the prices of one shopper for the next');
}

async function checkAppIcons() {
  // Each match is one alias with all that it contains, so that the links below are looked for
  // under the right icon.
  const aliases = (await readManifest()).match(/<activity-alias.*?<\/activity-alias>/gs) ?? [];
  const project = await findIosProject();
  const buildSettings = await readFile(`${project}.xcodeproj/project.pbxproj`, 'utf8');
  const compiled = buildSettings.match(/ALTERNATE_APPICON_NAMES = [^;]*/)?.[0] ?? '';

  // The folder of pictures is the list to go by: each picture must have reached both projects.
  // `saskin.png` would give the icon `saskin` and the name `Saskin`.
  for (const file of await readdir('src/assets/app/alternatives')) {
    const icon = basename(file, '.png');
    const name = capitalize(icon);
    // iOS needs both the name in the build settings and the picture in the asset catalogue.
    if (!compiled.includes(name) || !existsSync(`${project}/Images.xcassets/${name}.appiconset/${file}`))
      throw new Error(`iOS lacks the app icon ${name}`);

    // The quotes around the activity's name keep an icon from matching another whose name merely
    // begins the same way.
    const alias = aliases.find((each) => each.includes(`".MainActivity${name}"`));
    if (!alias || !existsSync(`android/app/src/main/res/mipmap-anydpi-v26/ic_launcher_${icon}.xml`))
      throw new Error(`Android lacks the app icon ${name}`);
    // An alias has intent filters of its own, so the app's URL scheme has to be repeated in each.
    if (!alias.includes(`android:scheme="${URL_SCHEME}"`))
      throw new Error(`Android would lose the app's links under the icon ${name}`);
  }
}

/** Generates both native projects, then leaves the working tree as it was. */
export async function prebuild() {
  // Only folders that are missing now are removed at the end. If `ios` exists and `android` does
  // not, `ios` stays, `android` goes, and the declarations are not checked.
  const generated = NATIVE_PROJECTS.filter((folder) => !existsSync(folder));
  // What an earlier build has left would count as declared.
  if (generated.length === NATIVE_PROJECTS.length) await checkDeclarations();
  // The checks read the generated files, so generating comes first. `finally` clears up after a
  // failed check as well.
  try {
    await generateNativeProjects();
    await checkManifests();
    await checkGradle();
    await checkPatches();
    await checkNetworkClients();
    await checkAppIcons();
  } finally {
    // `force` keeps this from failing when the generator stopped before it made the folder, which
    // would hide the first error.
    for (const folder of generated) await rm(folder, { recursive: true, force: true });
  }
}
