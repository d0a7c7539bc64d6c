import noop from 'lodash/noop';
import { type PropsWithChildren, useState } from 'react';
import { useApp } from '@/framework/app/useApp';
import { useModals } from '@/framework/modals/useModals';
import { shouldShowDevMenu } from './shouldShowDevMenu';
import { VersionNote } from './VersionNote';

function DevMenuOpener() {
  const app = useApp();
  const { showModal } = useModals();

  const open = () => import('./DevMenu').then(({ DevMenu }) => showModal(DevMenu)).catch(noop);

  return <VersionNote text={app?.version ?? ''} onPress={() => void open()} />;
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
