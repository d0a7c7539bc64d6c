import { removeByGesture } from '@/platform/navigation/model/gestures';

/** Brings back to the tree what the navigators close by themselves. A reset is the tree's own doing. */
export function gestureListeners({ route }: { route: { key: string } }) {
  return {
    beforeRemove: ({ data }: { data: { action: { type: string } } }) => {
      // Deferred, so that the navigator finishes its own change first.
      if (data.action.type !== 'RESET') queueMicrotask(() => removeByGesture(route.key));
    },
  };
}
