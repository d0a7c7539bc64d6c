import { releaseEnv } from './releaseEnv';
import { runExpo } from './run';

/** The production browser build, on which the journeys and the benchmark run. */
export const exportWeb = () => runExpo(['export', '--platform', 'web', '--output-dir', 'dist/web']);

/** The release for a browser, in which `e2e/release` shops. */
export const exportRelease = () =>
  runExpo(['export', '--platform', 'web', '--output-dir', 'dist/release'], releaseEnv);
