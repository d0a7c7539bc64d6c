/*
 * Stacks a picture or a film, a text and a CTA inside a `CardFrame`, which gets the whole card and
 * a `kind` that tells the two cards apart. The media's width comes from the card's own insets.
 * Both components are memoised, so a card whose props are unchanged is not drawn again with its
 * parent.
 */
import { memo } from 'react';
import { type CardFields, CardFrame } from './CardFrame';
import { CTABlock, type CTABlockProps } from './CTABlock';
import { ImageBlock } from './ImageBlock';
import type { ImageFields } from './imageFrame';
import { availableWidth, type Surroundings } from './layout';
import { TextBlock, type TextBlockProps } from './TextBlock';
import { VideoBlock, type VideoBlockProps } from './video/VideoBlock';

interface MediaCardProps<Media> extends CardFields, Surroundings {
  contents?: Media & { Text?: TextBlockProps; CTA?: CTABlockProps };
}

export const ImageCard = memo(function ImageCard(card: MediaCardProps<{ Image?: ImageFields }>) {
  const { contents } = card;
  return (
    <CardFrame card={card} kind="imageContentCard">
      <ImageBlock {...contents?.Image} parentWidth={availableWidth(card)} />
      <TextBlock {...contents?.Text} />
      <CTABlock {...contents?.CTA} />
    </CardFrame>
  );
});

type VideoCardProps = MediaCardProps<{ Video?: VideoBlockProps }> &
  Pick<VideoBlockProps, 'isActive' | 'isCarouselItem'>;

/**
 * Order matters around the spread. `isActive` and `isCarouselItem` come before it, so the Video's
 * own fields win where they are present, while `parentWidth` comes after it and always reflects
 * the card.
 */
export const VideoCard = memo(function VideoCard(card: VideoCardProps) {
  const { contents, isActive, isCarouselItem } = card;
  return (
    <CardFrame card={card} kind="videoContentCard">
      <VideoBlock
        isActive={isActive}
        isCarouselItem={isCarouselItem}
        {...contents?.Video}
        parentWidth={availableWidth(card)}
      />
      <TextBlock {...contents?.Text} />
      <CTABlock {...contents?.CTA} />
    </CardFrame>
  );
});
