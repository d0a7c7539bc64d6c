import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import type { EnvironmentContext, JestEnvironmentConfig } from '@jest/environment';
import { TestEnvironment } from 'jest-environment-node';
import { require as requireSource } from 'tsx/cjs/api';
import type { Sandbox } from '@/sandbox/createSandbox';
import { trackTimers } from './trackTimers';

/** What a test file can see of the world outside its own module registry. */
export interface TestHost {
  /** From the file's `@brand` and `@os` docblock lines. */
  brand: 'qm' | 'tamsel';
  os: 'ios' | 'android';
  /** Node's own fetch, which the phone's runtime replaces. It asks the sandbox without a socket. */
  fetch: typeof fetch;
  sandbox(): Sandbox & { origin: string };
  /** Throws the shop away; the next request meets a fresh one. */
  resetSandbox(): void;
}

declare global {
  var __TEST__: TestHost;
}

// The sandbox runs outside the test's registry: fake timers and module mocks do not reach it,
// and a worker builds the catalogue once for all its files.
const load = (file: string) => requireSource(`${process.cwd()}/sandbox/${file}`, __filename);

setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

const ORIGIN = 'http://127.0.0.1:8080';
const REFUSALS_TOLD = 10;

/** Jest gives a worker half a second to end. The system takes longer to free much more than this. */
const LARGE_HEAP = 700e6;
// This event comes only once nothing is left running, so a leak is still reported.
if (process.send) process.once('exit', () => process.kill(process.pid, 'SIGKILL'));

/** The phone's Jest environment, with a fresh shop for each test. */
export default class SandboxEnvironment extends TestEnvironment {
  override customExportConditions = ['require', 'react-native'];

  private current?: Sandbox;
  private readonly endTimers = trackTimers(this.global);

  constructor(config: JestEnvironmentConfig, context: EnvironmentContext) {
    super(config, context);
    // Set-up files run before `setup`, and need the launch choice.
    this.global.__TEST__ = {
      brand: context.docblockPragmas.brand === 'tamsel' ? 'tamsel' : 'qm',
      os: context.docblockPragmas.os === 'android' ? 'android' : 'ios',
      fetch: (url, init) => (String(url).startsWith(ORIGIN) ? this.ask(String(url), init) : fetch(url, init)),
      sandbox: () => ({ ...this.sandbox(), origin: ORIGIN }),
      resetSandbox: () => {
        this.current = undefined;
      },
    };
  }

  private ask(url: string, { signal, ...request }: RequestInit = {}): Promise<Response> {
    return new Promise((resolve, reject) => {
      signal?.throwIfAborted();
      signal?.addEventListener('abort', () => reject(signal.reason));
      this.sandbox().request(url, request).then(resolve, reject);
    });
  }

  private sandbox(): Sandbox {
    const { createSandbox }: typeof import('@/sandbox/createSandbox') = load('createSandbox.ts');
    this.current ??= createSandbox();
    return this.current;
  }

  override async setup() {
    await super.setup();
    const { getCardKey }: typeof import('@/sandbox/payments/cardKey') = load('payments/cardKey.ts');
    this.global.__SANDBOX__ = { origin: ORIGIN, cardPublicKey: getCardKey().publicKey };
  }

  handleTestEvent({ name, test }: { name: string; test?: { errors: unknown[] } }) {
    if (name !== 'test_done') return;
    if (test?.errors.length) this.tellRefusals();
    this.current = undefined;
  }

  /** A test that waits for what the sandbox has refused only says that it did not come. */
  private tellRefusals() {
    const refused = this.current?.requests.filter(({ status = 0 }) => status >= 400) ?? [];
    for (const { method, path, status } of refused.slice(-REFUSALS_TOLD))
      process.stderr.write(`Sandbox: ${method} ${path} answered ${status}\n`);
  }

  override async teardown() {
    this.endTimers();
    await super.teardown();
    if (process.memoryUsage().heapUsed > LARGE_HEAP) collectGarbage();
  }
}
