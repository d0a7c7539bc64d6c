import { CodePush } from './CodePush';
import type { UpdateMetadata } from './types';

/** Nothing while the app runs the script that it was built with. */
export const getRunningUpdate = async (): Promise<UpdateMetadata | undefined> =>
  CodePush?.getUpdateMetadata(CodePush.codePushUpdateStateRunning);
