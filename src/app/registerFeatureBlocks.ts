import { registerLazyBlocks } from '@/features/engagement/renderer/EngagementBlockRegistry';

/** The blocks that belong to features above the renderer. Each one's code loads when it is first drawn. */
export function registerFeatureBlocks(): void {
  registerLazyBlocks({});
}
