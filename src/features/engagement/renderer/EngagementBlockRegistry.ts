import { type ComponentType, lazy } from 'react';

/** A block gets its record's fields as properties. Editors may leave any out, so none can be required. */
export type BlockComponent = ComponentType<object>;

/** Gives each block by a function, so that its module runs when it is first drawn. */
export type BlockTable = Record<string, () => BlockComponent>;

/** By `private_type`. It is filled from outside, since blocks that hold other blocks look them up here. */
export const EngagementBlockRegistry = new Map<string, () => BlockComponent>();

export function registerBlocks(blocks: BlockTable): void {
  for (const [type, getComponent] of Object.entries(blocks)) EngagementBlockRegistry.set(type, getComponent);
}

export function registerLazyBlocks(loaders: Record<string, () => Promise<BlockComponent>>): void {
  for (const [type, load] of Object.entries(loaders)) {
    const component = lazy(async () => ({ default: await load() }));
    EngagementBlockRegistry.set(type, () => component);
  }
}
