/*
 * Runs the launch sequence: the process is prepared first, then the app is bootstrapped, then the
 * steps run in list order, each awaited before the next. Hiding the splash screen comes last, so
 * it stays up while the earlier steps run.
 */
import { pendingEffect } from '@/foundation/pending/pending';
import { provideAppInstance } from '@/framework/app/appInstance';
import { QVAppBeta } from '@/framework/app/QVAppBeta';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { appConfig } from './appConfig';
import { prepareProcess } from './prepareProcess';
import { registerDynatraceTabPressEvent } from './routes/registerDynatraceTabPressEvent';

type StartUpStep = (app: QVAppBeta) => unknown;

const registerExternalActions: StartUpStep = pendingEffect('launch');
const registerExternalData: StartUpStep = pendingEffect('launch');
const registerEventHandlers: StartUpStep = pendingEffect('launch');
const onLaunchApp: StartUpStep = () => {
  registerDynatraceTabPressEvent();
  return splashScreen.hide();
};

async function runStartUpChain(): Promise<QVAppBeta> {
  const app = await QVAppBeta.bootstrap(appConfig);
  for (const step of [registerExternalActions, registerExternalData, registerEventHandlers, onLaunchApp]) {
    await step(app);
  }
  return app;
}

/** Starts the app. A step that fails ends the chain, and `appInstancePromise` then gives nothing. */
export function startApp(): void {
  prepareProcess();
  // With both handlers in one `then`, a failed bootstrap takes the same path as a failed step.
  runStartUpChain().then(provideAppInstance, () => provideAppInstance(undefined));
}
