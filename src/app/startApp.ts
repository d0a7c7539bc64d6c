import { provideAppInstance } from '@/framework/app/appInstance';
import { QVAppBeta } from '@/framework/app/QVAppBeta';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { appConfig } from './appConfig';
import { finishStartUp } from './launch/finishStartUp';
import { prepareProcess } from './prepareProcess';

/** Starts the app. A step that fails ends the chain, and `appInstancePromise` then gives nothing. */
export function startApp(): void {
  prepareProcess();
  QVAppBeta.bootstrap(appConfig)
    .then(finishStartUp)
    .then(provideAppInstance, () => {
      provideAppInstance(undefined);
      splashScreen.hide();
    });
}
