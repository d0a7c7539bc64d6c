/**
 * Shapes for the carousel's media, pictures unless marked as video, and their page size.
 */
export interface CarouselItem {
  uri: string;
  isVideo?: boolean;
}

export interface ItemDimensions {
  width: number;
  height: number;
}
