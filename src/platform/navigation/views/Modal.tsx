import { os } from '@/platform/device/device';
import { removeByGesture } from '@/platform/navigation/model/gestures';
import { useTree } from '@/platform/navigation/model/store';
import { presentationOf, type StackNode } from '@/platform/navigation/model/tree';
import { Insets } from './Insets';
import { Layer } from './Layer';
import { Stack } from './Stack';
import type { LayerProps } from './types';
import { useLastDefined } from './useLastDefined';

function entranceOf(modal: StackNode): LayerProps['entrance'] {
  const show = modal.children[0]?.options.animations?.showModal;
  if (show?.enabled === false || presentationOf(modal) === 'overCurrentContext') return undefined;
  const { translationX, translationY } = show?.enter ?? {};
  return translationX ? { axis: 'x', slide: translationX } : { axis: 'y', slide: translationY };
}

export function Modal({ stackKey }: { stackKey: string }) {
  const modal = useLastDefined(useTree(({ modals }) => modals.find(({ key }) => key === stackKey)));
  const covered = useTree(({ modals }) => modals.at(-1)?.key !== stackKey);
  if (!modal) return null;

  const options = modal.children[0]?.options;
  // Android has no page sheets: there they fill the screen.
  const sheet = os === 'ios' && presentationOf(modal) === 'pageSheet';
  const canSwipeAway = sheet && options?.modal?.swipeToDismiss !== false;
  const dialog = {
    label: options?.modal?.accessibilityLabel ?? options?.topBar?.title?.text,
    sheet,
    onDismiss: canSwipeAway ? () => removeByGesture(stackKey) : undefined,
  };

  return (
    <Layer covered={covered} entrance={entranceOf(modal)} dialog={dialog}>
      <Insets topCleared={sheet}>
        <Stack stackKey={stackKey} />
      </Insets>
    </Layer>
  );
}
