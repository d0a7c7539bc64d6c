import { Card, Story } from '@/features/engagement/blocks/Card';
import { ImageBlock } from '@/features/engagement/blocks/ImageBlock';
import { ImageWithOverlay } from '@/features/engagement/blocks/ImageWithOverlay';
import { TextBlock } from '@/features/engagement/blocks/TextBlock';
import type { BlockComponent } from './EngagementBlockRegistry';

/** By the `private_type` that content names them with. Higher features add theirs in `app/registerFeatureBlocks`. */
export const builtInBlocks: Record<string, BlockComponent> = {
  Text: TextBlock,
  Image: ImageBlock,
  ImageWithOverlay,
  Card,
  story: Story,

  // Carousels
};
