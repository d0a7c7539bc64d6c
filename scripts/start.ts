import { watch } from 'node:fs';
import type { RequestListener, Server } from 'node:http';
import { connect } from 'node:net';
import { createInterface } from 'node:readline';
import type { Readable } from 'node:stream';
import { setTimeout as sleep } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { debounce } from 'es-toolkit/function/debounce';
import { version as expoVersion } from 'expo/package.json';
import { lanNetwork } from 'lan-network';
import { createSandbox } from '@/sandbox/createSandbox';
import { bundledApp, explainBuildFailure } from '@/sandbox/host/appSource';
import { createHost } from '@/sandbox/host/createHost';
import { listen } from '@/sandbox/http/listen';
import { getCardKey } from '@/sandbox/payments/cardKey';
import { spawnExpo } from './expo';
import { findNativeTools } from './findNativeTools';
import { generateNativeProjects } from './generateNativeProjects';

const BUNDLER_START_LIMIT_MS = 120_000;
/** Where a development build looks for its bundler. */
const NATIVE_BUNDLER_PORT = 8081;

const HELP = `npm start -- [options]

  --port <number>        serves the app and its sandbox there, instead of at 4100
  --brand qm|tamsel      opens the app as this brand
  --phone                opens the sandbox to the local network, and shows a QR code for Expo Go
  --build ios|android    compiles a development build and installs it, in place of using Expo Go
`;

const [sdk] = expoVersion.split('.');

/** An Expo Go opens the projects of one SDK, and the app stores have only the latest. */
const EXPO_GO = `
  Your phone needs Expo Go for SDK ${sdk}. The app stores have another SDK's: remove that first.
  Android  Open this on the phone:
           https://expo.dev/go?sdkVersion=${sdk}&platform=android&device=true
  iPhone   Connect it by cable, open this on the computer, in Chrome, and choose SDK ${sdk}:
           https://sign.expo.dev
  The README tells the further steps, under "On a phone".
`;

/** By now the QR code is out of sight, above the progress of the build. */
const PHONE_HINTS = `
  At Expo's own "Web" address, the app finds no shop.

  Press c for the QR code. It takes the place of all this.`;

function readOptions() {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '4100' },
      brand: { type: 'string', default: 'qm' },
      phone: { type: 'boolean', default: false },
      build: { type: 'string' },
      help: { type: 'boolean', default: false },
    },
  });
  return values;
}

/** The address in Expo's QR code, which is found in the same way. */
async function lanAddress() {
  const named = process.env.REACT_NATIVE_PACKAGER_HOSTNAME?.trim();
  if (named) return named;
  const { address, internal } = await lanNetwork();
  if (internal) throw new Error('This machine is on no network that a phone could reach.');
  return address;
}

async function freePort() {
  const { origin, close } = await listen(() => {});
  await close();
  return Number(new URL(origin).port);
}

/** Fast Refresh talks to the bundler over a WebSocket on the page's own origin. */
function forwardWebSockets(server: Server, port: number) {
  server.on('upgrade', (request, socket, head) => {
    const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${value}\r\n`);
    const bundler = connect(port, 'localhost');
    bundler.write(`GET ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
    bundler.write(head);
    socket.on('error', () => bundler.destroy());
    bundler.on('error', () => socket.destroy());
    socket.pipe(bundler).pipe(socket);
  });
}

/** The app's script, once the bundler serves it. */
async function findScript(bundlerUrl: string) {
  const deadline = Date.now() + BUNDLER_START_LIMIT_MS;
  while (Date.now() < deadline) {
    const page = await bundledApp(bundlerUrl)
      .page()
      .catch(() => '');
    const script = /<script src="([^"]+)"/.exec(page)?.[1];
    if (script) return new URL(script.replaceAll('&amp;', '&'), bundlerUrl);
    await sleep(300);
  }
  throw new Error('The bundler did not start.');
}

/** Has the bundler build the app once, so that the printed address opens at once. */
async function warmUp(script: URL) {
  const bundle = await fetch(script);
  const code = await bundle.text();
  if (!bundle.ok) throw new Error(`The app does not build.\n${explainBuildFailure(code)}`);
}

/** The bundler's words, without its own stack. */
async function showBundlerOutput(output: Readable) {
  for await (const line of createInterface(output)) if (!/^ {4}at /.test(line)) console.log(line);
}

/** Beside another one that runs, the next port that is free. */
async function listenNear(
  port: number,
  host: string,
  listener: RequestListener,
): Promise<{ server: Server; port: number }> {
  try {
    return { server: (await listen(listener, { port, host })).server, port };
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === 'EADDRINUSE')
      return listenNear(port + 1, host, listener);
    throw error;
  }
}

/** The bundler serves each edit of the app, but this process goes on with the sandbox that it has loaded. */
function watchSandbox() {
  const tell = debounce(() => console.log('\nThe sandbox has changed. Start this anew to have it.\n'), 300);
  watch('sandbox', { recursive: true }, tell).unref();
}

async function main() {
  const { port: wantedPort, brand, phone, build, help } = readOptions();
  if (help) return console.log(HELP);
  if (brand !== 'qm' && brand !== 'tamsel') throw new Error('--brand takes qm or tamsel.');
  if (build !== undefined && build !== 'ios' && build !== 'android')
    throw new Error('--build takes ios or android.');
  const tools = build && findNativeTools(build);
  const isForPhone = phone || build !== undefined;
  const host = isForPhone ? await lanAddress() : 'localhost';
  const bundlerPort = build ? NATIVE_BUNDLER_PORT : await freePort();
  const bundlerUrl = `http://localhost:${bundlerPort}`;

  const sandbox = createSandbox({ onRefusal: (refusal) => console.log(`Sandbox: ${refusal}`) });
  const { server, port } = await listenNear(
    Number(wantedPort),
    isForPhone ? '0.0.0.0' : '127.0.0.1',
    createHost(sandbox.listener, bundledApp(bundlerUrl)),
  );
  forwardWebSockets(server, bundlerPort);

  // Generated afresh, since the project of an earlier build may be the other brand's.
  if (build) await generateNativeProjects(['--clean', '--platform', build], { EXPO_PUBLIC_BRAND: brand });

  const command = build ? [`run:${build}`, '--device'] : ['start'];
  const bundler = spawnExpo([...command, '--port', String(bundlerPort)], {
    stdio: isForPhone ? 'inherit' : ['ignore', 'pipe', 'inherit'],
    env: {
      ...tools,
      // Expo Go may ask for the developer's account, which needs the network.
      ...(isForPhone && { EXPO_OFFLINE: process.env.EXPO_OFFLINE ?? '0' }),
      // One bundle: opening a screen for the first time does not wait for the bundler.
      EXPO_NO_METRO_LAZY: '1',
      EXPO_PUBLIC_BRAND: brand,
      EXPO_PUBLIC_SANDBOX_URL: `http://${host}:${port}`,
      EXPO_PUBLIC_SANDBOX_CARD_KEY: getCardKey().publicKey,
    },
  });
  bundler.on('exit', (code) => process.exit(code ?? 0));
  process.on('exit', () => bundler.kill());
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0));

  // Expo reports the progress of a native build itself.
  if (build) return;
  // Of the first build, only a failure is told.
  bundler.stdout?.resume();
  console.log('Building the app…');
  const script = await findScript(bundlerUrl);
  // Expo has just drawn its QR code, and draws the progress of the build below.
  if (phone) console.log(EXPO_GO);
  await warmUp(script);
  if (bundler.stdout) void showBundlerOutput(bundler.stdout);
  watchSandbox();
  const address = `http://localhost:${port}${brand === 'tamsel' ? '/?brand=tamsel' : ''}`;
  console.log(`\n  Open ${address}${phone ? PHONE_HINTS : ''}\n`);
}

main().catch((error) => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
