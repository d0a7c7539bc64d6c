/*
 * Keeps one number for each node and plays an animation as a single timer on the phone's clock:
 * the node jumps to its last value when the timer fires, with no steps between. `running` ties an
 * animation's id to its timer and callback until `end` clears both. Events come in through
 * `views.onEvent`, which is set here, and go out to the script as value updates, while the number
 * held for the node stays as it was. Problems in how the script uses the driver go to `report`,
 * and the run continues.
 */
import type { NativeViews } from './NativeViews';
import type { Hardware, NativeModule } from './types';

const FRAME_MS = 1000 / 60;
const SPRING_MS = 300;

interface NodeConfig {
  value?: number;
}

interface AnimationConfig {
  frames?: number[];
  iterations?: number;
  toValue?: number;
}

type OnEnd = (result: { finished: boolean; value?: number }) => void;

interface EventMapping {
  nativeEventPath: string[];
  animatedValueTag: number;
}

/**
 * The native driver. It moves nothing, but an animation takes its time and ends, and the script learns how far a value
 * has followed an event. What follows a scroll position stands where React has last drawn it.
 */
export function animatedModule({ clock, loops, report, emit }: Hardware, views: NativeViews): NativeModule {
  const nodes = new Map<number, number>();
  // By the view's tag and the event's native name in one string, such as `12topScroll`.
  const followers = new Map<string, EventMapping[]>();
  const running = new Map<number, { timer?: number; onEnd: OnEnd }>();

  /** What a loop has moved, and nothing has put back since. */
  const midway = new Set<number>();

  function requireNodes(...tags: number[]) {
    if (!tags.every((tag) => nodes.has(tag)))
      report('The native driver was given a node that it does not have');
  }

  // Forgets the animation before it calls back, so a callback that starts or stops one finds this
  // one gone. For an id that has already ended, no callback follows.
  function end(id: number, result: Parameters<OnEnd>[0]) {
    const animation = running.get(id);
    running.delete(id);
    loops.delete(id);
    if (animation?.timer) clock.cancel(animation.timer);
    animation?.onEnd(result);
  }

  views.onEvent = (tag, name, payload) => {
    for (const { nativeEventPath, animatedValueTag } of followers.get(tag + name) ?? [])
      emit('onAnimatedValueUpdate', {
        tag: animatedValueTag,
        value: nativeEventPath.reduce((value: unknown, name) => Reflect.get(Object(value), name), payload),
        offset: 0,
      });
  };
  /** Which node drives each view. */
  const drivers = new Map<number, number>();

  /** The phone goes on showing what the driver has set last, whatever React says of the view from now on. */
  function checkReleased(viewTag: number) {
    const view = views.get(viewTag);
    if (view && !drivers.has(viewTag))
      report(`React can no longer change a view, as the native driver has: ${JSON.stringify(view.props)}`);
  }

  // Turns `onScroll` into `topScroll`, the form in which `views.onEvent` gets its names. Adding
  // and removing must both use it to meet at the same key.
  const nameFrom = (prop: string) => prop.replace(/^on/, 'top');

  return {
    addAnimatedEventToView(tag: number, prop: string, mapping: EventMapping) {
      const event = tag + nameFrom(prop);
      followers.set(event, [...(followers.get(event) ?? []), mapping]);
    },
    removeAnimatedEventFromView(tag: number, prop: string, value: number) {
      const event = tag + nameFrom(prop);
      const others = followers.get(event)?.filter(({ animatedValueTag }) => animatedValueTag !== value);
      followers.set(event, others ?? []);
    },
    createAnimatedNode: (tag: number, { value = 0 }: NodeConfig) => nodes.set(tag, value),
    setAnimatedNodeValue(tag: number, value: number) {
      nodes.set(tag, value);
      midway.delete(tag);
    },
    dropAnimatedNode: (tag: number) => nodes.delete(tag),
    connectAnimatedNodes: requireNodes,
    connectAnimatedNodeToView: (node: number, viewTag: number) => drivers.set(viewTag, node),
    disconnectAnimatedNodeFromView(node: number, viewTag: number) {
      // Another node may have taken over the view in the meantime, and its connection has to stay.
      if (drivers.get(viewTag) !== node) return;
      drivers.delete(viewTag);
      // Waits a frame, so that a view which is gone or has a driver again by then is not reported.
      clock.later(() => checkReleased(viewTag), FRAME_MS);
    },
    getValue(tag: number, done: (value: number) => void) {
      // Read at the time of the call, though handed over later. A node that is not there counts as
      // 0.
      const value = nodes.get(tag) ?? 0;
      clock.later(() => done(value));
    },
    stopAnimation: (id: number) => clock.later(() => end(id, { finished: false })),
    startAnimatingNode(
      id: number,
      tag: number,
      { frames, iterations, toValue }: AnimationConfig,
      onEnd: OnEnd,
    ) {
      requireNodes(tag);
      const finish = () => {
        // Set before the callback runs, so that a `getValue` from within it reads the final value.
        if (toValue !== undefined) nodes.set(tag, toValue);
        end(id, { finished: true, value: toValue });
      };
      const isEndless = iterations === -1;
      if (isEndless) {
        // Stopping a loop leaves its node in `midway`. Only `setAnimatedNodeValue` takes it out,
        // so a loop has to be preceded by a reset if its node has looped before.
        if (midway.has(tag)) report('A loop goes on midway, from where each of its rounds will begin');
        midway.add(tag);
        loops.add(id);
      }
      // 30 frames take 30 × 16.67 = 500 ms. An animation without frames takes 300 ms, whatever its
      // settings.
      const ms = frames ? frames.length * FRAME_MS : SPRING_MS;
      // An endless loop gets no timer, so its callback waits for `stopAnimation`.
      running.set(id, { onEnd, timer: isEndless ? undefined : clock.later(finish, ms) });
    },
  };
}
