import type { Hardware, NativeModule } from './types';

const FRAME_MS = 1000 / 60;
const SPRING_MS = 300;

interface AnimationConfig {
  frames?: number[];
  iterations?: number;
  toValue?: number;
}

type OnEnd = (result: { finished: boolean; value?: number }) => void;

/** The native driver. It moves nothing, but an animation takes its time and ends. */
export function animatedModule({ clock, report }: Hardware): NativeModule {
  const nodes = new Set<number>();
  const running = new Map<number, { timer?: number; onEnd: OnEnd }>();

  function requireNodes(...tags: number[]) {
    if (!tags.every((tag) => nodes.has(tag)))
      report('The native driver was given a node that it does not have');
  }

  function end(id: number, result: Parameters<OnEnd>[0]) {
    const animation = running.get(id);
    running.delete(id);
    if (animation?.timer) clock.cancel(animation.timer);
    animation?.onEnd(result);
  }

  return {
    createAnimatedNode: (tag: number) => nodes.add(tag),
    dropAnimatedNode: (tag: number) => nodes.delete(tag),
    connectAnimatedNodes: requireNodes,
    getValue: (_tag: number, done: (value: number) => void) => clock.later(() => done(0)),
    stopAnimation: (id: number) => clock.later(() => end(id, { finished: false })),
    startAnimatingNode(
      id: number,
      tag: number,
      { frames, iterations, toValue }: AnimationConfig,
      onEnd: OnEnd,
    ) {
      requireNodes(tag);
      const finish = () => end(id, { finished: true, value: toValue });
      const ms = frames ? frames.length * FRAME_MS : SPRING_MS;
      running.set(id, { onEnd, timer: iterations === -1 ? undefined : clock.later(finish, ms) });
    },
  };
}
