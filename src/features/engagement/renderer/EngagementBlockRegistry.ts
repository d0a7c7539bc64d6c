import { type ComponentType, lazy } from 'react';

/** A block gets its record's fields as properties. Editors may leave any out, so none can be required. */
export type BlockComponent = ComponentType<object>;

/** By `private_type`. It is filled from outside, since blocks that hold other blocks look them up here. */
export const EngagementBlockRegistry = new Map<string, BlockComponent>();

export function registerBlocks(blocks: Record<string, BlockComponent>): void {
  for (const [type, component] of Object.entries(blocks)) EngagementBlockRegistry.set(type, component);
}

export function registerLazyBlocks(loaders: Record<string, () => Promise<BlockComponent>>): void {
  for (const [type, load] of Object.entries(loaders)) {
    EngagementBlockRegistry.set(
      type,
      lazy(async () => ({ default: await load() })),
    );
  }
}
