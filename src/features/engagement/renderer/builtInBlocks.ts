/*
 * Maps the type names found in content to the components that draw them. `EngagementProvider`
 * registers the table once, when its module loads and before any provider renders. Each entry is a
 * function that returns the component, so the imported name is read when a block is looked up and
 * not while the table is built; modules that import each other in a circle can then finish loading
 * first. The keys are part of the content's format and must not follow a component's new name.
 * `CardCarousel` is also compared as a literal in `EngagementComp`, so that key and that check
 * have to change together.
 */
import { CTARow, StackedButtons, TwinCTABlock } from '@/features/engagement/blocks/buttonLayouts';
import { Card } from '@/features/engagement/blocks/Card';
import { Container } from '@/features/engagement/blocks/Container';
import { CTABlock } from '@/features/engagement/blocks/CTABlock';
import { CustomCarouselBlock, ImageCarouselBlock } from '@/features/engagement/blocks/carouselBlocks';
import { ImageBlock } from '@/features/engagement/blocks/ImageBlock';
import { ImageWithOverlay } from '@/features/engagement/blocks/ImageWithOverlay';
import { IconTextBlock, TextWithIconBlock } from '@/features/engagement/blocks/iconRows';
import { ImageGrid, ImageWithTextBlock, SideBySideImages } from '@/features/engagement/blocks/imageLayouts';
import { ImageCard, VideoCard } from '@/features/engagement/blocks/mediaCards';
import { ParallaxImageGrid } from '@/features/engagement/blocks/ParallaxImageGrid';
import { GridWallBlock, ProductCarouselBlock } from '@/features/engagement/blocks/products/productBlocks';
import { SideBySideToggle } from '@/features/engagement/blocks/SideBySideToggle';
import { TextBlock } from '@/features/engagement/blocks/TextBlock';
import { DividerBlock, TextBannerBlock, TitleWithLink } from '@/features/engagement/blocks/textLayouts';
import { VideoBlock, VideoOverlay } from '@/features/engagement/blocks/video/VideoBlock';
import { InboxWrapper, Story, WhiteInboxWrapper } from '@/features/engagement/blocks/wrappers';
import { CardCarousel } from '@/features/engagement/carousels/CardCarousel';
import { GrowCarousel } from '@/features/engagement/carousels/GrowCarousel';
import { ProductCarouselQM } from '@/features/engagement/carousels/ProductCarouselQM';
import { SliderCarousel } from '@/features/engagement/carousels/SliderCarousel';
import { StackedCarousel, StackedCarouselB } from '@/features/engagement/carousels/StackedCarousel';
import { TimedHeroCarousel } from '@/features/engagement/carousels/TimedHeroCarousel';
import type { BlockComponent } from './EngagementBlockRegistry';

/** The blocks by the `private_type` that content names them with. Higher features add theirs in `app/registerFeatureBlocks`. */
export const builtInBlocks: Record<string, () => BlockComponent> = {
  // Words and buttons
  Text: () => TextBlock,
  TextBanner: () => TextBannerBlock,
  TitleWithLink: () => TitleWithLink,
  SideBySideToggle: () => SideBySideToggle,
  // `TextWithIcon` and `IconText` share a module but are separate components, so neither name can
  // stand in for the other.
  TextWithIcon: () => TextWithIconBlock,
  IconText: () => IconTextBlock,
  Divider: () => DividerBlock,
  // Here the key and the component's name differ. Renaming `CTABlock` changes only the right side.
  CTA: () => CTABlock,
  CTARow: () => CTARow,
  TwinCTA: () => TwinCTABlock,
  StackedButtons: () => StackedButtons,

  // Pictures and video
  Image: () => ImageBlock,
  ImageWithOverlay: () => ImageWithOverlay,
  ImageWithText: () => ImageWithTextBlock,
  ImageGrid: () => ImageGrid,
  ParallaxImageGrid: () => ParallaxImageGrid,
  SideBySideImages: () => SideBySideImages,
  // This carousel and the next come from the blocks folder, unlike the group at the end of the
  // table, so a change to one set doesn't reach the other by itself.
  ImageCarousel: () => ImageCarouselBlock,
  CustomCarousel: () => CustomCarouselBlock,
  Video: () => VideoBlock,
  VideoOverlay: () => VideoOverlay,

  // Products
  ProductCarousel: () => ProductCarouselBlock,
  GridWall: () => GridWallBlock,

  // Cards and groups
  Card: () => Card,
  ImageCard: () => ImageCard,
  VideoCard: () => VideoCard,
  Container: () => Container,
  InboxWrapper: () => InboxWrapper,
  WhiteInboxWrapper: () => WhiteInboxWrapper,
  // The one key that starts with a small letter. Property names are case-sensitive, so `Story`
  // would find no entry in this table.
  story: () => Story,

  // Carousels
  CardCarousel: () => CardCarousel,
  GrowCarousel: () => GrowCarousel,
  // A type apart from `ProductCarousel` above, with its own component. Content gets whichever of
  // the two it names.
  ProductCarouselQM: () => ProductCarouselQM,
  SliderCarousel: () => SliderCarousel,
  StackedCarousel: () => StackedCarousel,
  StackedCarouselB: () => StackedCarouselB,
  TimedHeroCarousel: () => TimedHeroCarousel,
};
