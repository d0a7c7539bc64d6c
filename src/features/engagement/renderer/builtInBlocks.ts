import { Card, Story } from '@/features/engagement/blocks/Card';
import { ImageBlock } from '@/features/engagement/blocks/ImageBlock';
import { ImageWithOverlay } from '@/features/engagement/blocks/ImageWithOverlay';
import { TextBlock } from '@/features/engagement/blocks/TextBlock';
import { CardCarousel } from '@/features/engagement/carousels/CardCarousel';
import { GrowCarousel } from '@/features/engagement/carousels/GrowCarousel';
import { ProductCarouselQM } from '@/features/engagement/carousels/ProductCarouselQM';
import { SliderCarousel } from '@/features/engagement/carousels/SliderCarousel';
import { StackedCarousel, StackedCarouselB } from '@/features/engagement/carousels/StackedCarousel';
import { TimedHeroCarousel } from '@/features/engagement/carousels/TimedHeroCarousel';
import type { BlockComponent } from './EngagementBlockRegistry';

/** By the `private_type` that content names them with. Higher features add theirs in `app/registerFeatureBlocks`. */
export const builtInBlocks: Record<string, BlockComponent> = {
  Text: TextBlock,
  Image: ImageBlock,
  ImageWithOverlay,
  Card,
  story: Story,

  // Carousels
  CardCarousel,
  GrowCarousel,
  ProductCarouselQM,
  SliderCarousel,
  StackedCarousel,
  StackedCarouselB,
  TimedHeroCarousel,
};
