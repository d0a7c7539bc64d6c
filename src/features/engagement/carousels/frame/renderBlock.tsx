import type { ReactElement } from 'react';
import type { ViewStyle } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { Block, recordsOf } from '@/features/engagement/renderer/Block';

interface Placement {
  /** The kind of carousel, which decides on which sides of a slide the gap lies. */
  type?: string;
  spaceBetween?: number;
  hasTextBelow?: boolean;
}

function gapStyle({ type, spaceBetween: gap }: Placement): ViewStyle {
  if (!gap) return {};
  if (type === 'grow') return { marginLeft: gap / 2, marginRight: gap / 2 };
  return { marginLeft: type === 'slider' ? gap : 0, marginRight: gap };
}

/** The carousel spaces its slides, so the blocks of a slide lose their own insets. */
function inCarousel(block: InboxBlock, placement: Placement = {}): InboxBlock {
  const { private_type, private_blocks, textOverlay, isNestedCarouselItem } = block;
  const spacing = private_type === 'Container' ? {} : gapStyle(placement);
  return {
    ...block,
    containerStyle: isNestedCarouselItem ? block.containerStyle : spacing,
    private_blocks: recordsOf(private_blocks).map((child) => inCarousel(child)),
    textOverlay: placement.hasTextBelow && textOverlay ? { ...textOverlay, enabled: false } : textOverlay,
    spaceBetween: placement.spaceBetween,
    carouselType: placement.type,
  };
}

export const renderBlock = (block: InboxBlock, placement: Placement): ReactElement => (
  <Block block={inCarousel(block, placement)} />
);
