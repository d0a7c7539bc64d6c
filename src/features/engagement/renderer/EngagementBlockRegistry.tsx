import { type ComponentType, lazy, Suspense } from 'react';

/** A block gets its record's fields as properties. Editors may leave any out, so none can be required. */
export type BlockComponent = ComponentType<object>;

/**
 * By `private_type`. It is filled from outside, since blocks that hold other blocks look them up here. And it holds functions,
 * so that a block's module runs when the block is first drawn: the first screen has few of them.
 */
export const EngagementBlockRegistry = new Map<string, () => BlockComponent>();

const withGap =
  (Component: BlockComponent): BlockComponent =>
  (fields) => (
    <Suspense>
      <Component {...fields} />
    </Suspense>
  );

export function registerBlocks(blocks: Record<string, () => BlockComponent>): void {
  for (const [type, getComponent] of Object.entries(blocks)) EngagementBlockRegistry.set(type, getComponent);
}

/** Registers blocks that leave a gap until their code has come. */
export function registerLazyBlocks(loaders: Record<string, () => Promise<BlockComponent>>): void {
  for (const [type, load] of Object.entries(loaders)) {
    const block = withGap(lazy(async () => ({ default: await load() })));
    EngagementBlockRegistry.set(type, () => block);
  }
}
