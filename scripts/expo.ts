import { type SpawnOptions, spawn } from 'node:child_process';

/** Starts an Expo command that needs no network. */
export const spawnExpo = (
  args: string[],
  { env, ...options }: Omit<SpawnOptions, 'env'> & { env?: Record<string, string> } = {},
) =>
  spawn(process.execPath, [require.resolve('expo/bin/cli'), ...args], {
    ...options,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
  });
