import { type ComponentType, lazy, Suspense } from 'react';

/** A block gets its record's fields as properties. Editors may leave any out, so none can be required. */
export type BlockComponent = ComponentType<object>;

/** By `private_type`. It is filled from outside, since blocks that hold other blocks look them up here. */
export const EngagementBlockRegistry = new Map<string, BlockComponent>();

export function registerBlocks(blocks: Record<string, BlockComponent>): void {
  for (const [type, component] of Object.entries(blocks)) EngagementBlockRegistry.set(type, component);
}

/** These leave a gap until their code has come. */
export function registerLazyBlocks(loaders: Record<string, () => Promise<BlockComponent>>): void {
  for (const [type, load] of Object.entries(loaders)) {
    const Component = lazy(async () => ({ default: await load() }));
    EngagementBlockRegistry.set(type, (fields) => (
      <Suspense>
        <Component {...fields} />
      </Suspense>
    ));
  }
}
