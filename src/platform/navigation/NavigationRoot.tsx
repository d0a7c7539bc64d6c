import { type ComponentType, useDeferredValue, useState } from 'react';
import { os } from '@/platform/device/device';
import { useTree } from './model/store';
import type { StackNode } from './model/tree';
import type { Options } from './types';
import { AppearanceContext, LoadFailureContext, OwnerContext } from './views/appearance';
import { ScreenFrame, StackFrame } from './views/frames';
import { Modal } from './views/Modal';
import { Overlays } from './views/Overlays';
import { StatusBarFrame } from './views/StatusBarFrame';
import { Tabs } from './views/Tabs';
import type { LoadFailureProps, NavigationAppearance } from './views/types';
import { WindowNoteHost } from './WindowNote';

const atOnce: Options = { animations: { push: { enabled: false } } };

/** iOS takes a modal away with all that lie above it. So one that closes under others stays until they have gone. */
function keepUnderOthers(drawn: StackNode[], modals: StackNode[]): StackNode[] {
  const latest = drawn.map(({ key }) => modals.find((modal) => modal.key === key));
  const kept = drawn
    .slice(0, latest.findLastIndex(Boolean) + 1)
    .map((modal, index) => latest[index] ?? modal);
  return [...kept, ...modals.filter((modal) => !latest.includes(modal))];
}

function TabsAndModals({ rootKey }: { rootKey: string }) {
  const latest = useTree((tree) => tree.modals);
  const before = useDeferredValue(latest);
  // iOS changes no screen below a modal that is leaving, so what has been opened there comes up first.
  const modals = os === 'ios' && latest.length < before.length ? before : latest;
  const [shown, setShown] = useState({ modals, drawn: modals });
  if (shown.modals !== modals) setShown({ modals, drawn: keepUnderOthers(shown.drawn, modals) });

  return (
    <StackFrame>
      <ScreenFrame key={rootKey} nodeKey={rootKey} options={atOnce} covered={modals.length > 0}>
        <Tabs />
      </ScreenFrame>
      {shown.drawn.map((modal, index, { length }) => (
        <Modal key={modal.key} modal={modal} isLowest={index === 0} covered={index < length - 1} />
      ))}
    </StackFrame>
  );
}

interface NavigationRootProps {
  appearance: NavigationAppearance;
  /** Drawn in place of a screen whose code could not be loaded, or that threw while drawing. */
  LoadFailure: ComponentType<LoadFailureProps>;
  /** Names whose screens these are. With another owner every screen starts afresh in its place, and modals close. */
  owner?: number;
}

/** Draws whatever the `Navigation` commands have put up. It needs a safe-area provider above it. */
export function NavigationRoot({ appearance, LoadFailure, owner }: NavigationRootProps) {
  const root = useTree((tree) => tree.root);
  if (!root) return null;

  return (
    <AppearanceContext value={appearance}>
      <LoadFailureContext value={LoadFailure}>
        <OwnerContext value={owner}>
          <StatusBarFrame>
            <TabsAndModals rootKey={root.key} />
            <WindowNoteHost />
            <Overlays />
          </StatusBarFrame>
        </OwnerContext>
      </LoadFailureContext>
    </AppearanceContext>
  );
}
