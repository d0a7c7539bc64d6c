/*
 * Connects the shared `MenuFrame` to a screen-map app: its screens are pushed through the
 * navigator, and the keep-page switch lives in the plain store.
 */
import { noop } from 'es-toolkit/function/noop';
import { MenuFrame } from '@/framework/devMenu/MenuFrame';
import { useStoredText } from '@/framework/devMenu/useStoredText';
import { env } from '@/framework/env/env';
import { DEV_KEEP_SCREEN } from '@/framework/router/keptScreen';
import { reloadApp } from '@/platform/reload/reloadApp';
import type { ScreenMapProps } from './types';

/** The developer menu of a screen-map app. Switching the environment here clears nothing. */
export function DevMenu({ appConfig, navigator, hideDevMenu }: ScreenMapProps) {
  // Undefined until read, which counts as off, as the empty text does.
  const [keepPage, storeKeepPage] = useStoredText(DEV_KEEP_SCREEN);

  const screens = appConfig.devMenuScreens?.map((component) => ({
    title: component.options?.topBar?.title?.text ?? component.name,
    open: () => navigator.push({ component }).catch(noop),
  }));

  // Hiding also calls `hideDevMenu`, whereas closing just dismisses the modal. The promise lets a
  // restart wait until the modal is gone.
  const hide = () => {
    hideDevMenu();
    return navigator.dismissModal();
  };

  return (
    <MenuFrame
      appConfig={appConfig}
      sInfoOptions={appConfig.env?.sInfoKeys}
      hiddenEnvs={env.hiddenEnvs}
      devKeepPage={Boolean(keepPage)}
      keepLastPage={() => storeKeepPage(keepPage ? '' : 'true')}
      restart={() => hide().then(reloadApp)}
      onHide={() => hide().catch(noop)}
      onClose={() => navigator.dismissModal().catch(noop)}
      screens={screens}
    />
  );
}
