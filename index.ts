/*
 * Calls startApp, then registers the root component without waiting for it.
 */
import { Root } from '@/app/Root';
import { startApp } from '@/app/startApp';
import { registerRoot } from '@/platform/registerRoot';

startApp();
registerRoot(Root);
