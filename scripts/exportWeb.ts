import { runExpo } from './run';

/** The production browser build, on which the journeys and the benchmark run. */
export const exportWeb = () => runExpo(['export', '--platform', 'web', '--output-dir', 'dist/web']);
