import { noop } from 'es-toolkit/function/noop';
import { type PropsWithChildren, useState } from 'react';
import { APP_VERSION_TOKEN, SCREEN_WRAP_TOKEN } from '@/framework/app/tokens';
import { Injector } from '@/framework/di/Injector';
import { useDependency } from '@/framework/di/useDependency';
import { createModals } from '@/framework/modals/useModals';
import { shouldShowDevMenu } from './shouldShowDevMenu';
import { VersionNote } from './VersionNote';

/** The menu's opener needs none of the screen's contexts, as it also stands on one that has crashed. */
function DevMenuOpener() {
  const version = useDependency(APP_VERSION_TOKEN) ?? '';

  async function open() {
    const { DevMenu } = await import('./DevMenu');
    await createModals(Injector.require(SCREEN_WRAP_TOKEN)).showModal(DevMenu);
  }

  return <VersionNote text={version} onPress={() => void open().catch(noop)} />;
}

/** Goes around every screen, and adds the version note where the build and the environment allow it. */
export function VersionOverlay({ children }: PropsWithChildren) {
  const [isAllowed] = useState(shouldShowDevMenu);
  return (
    <>
      {children}
      {isAllowed ? <DevMenuOpener /> : null}
    </>
  );
}
