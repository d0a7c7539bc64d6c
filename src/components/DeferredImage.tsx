import { useDeferredValue } from 'react';
import { Image, type ImageProps } from '@/platform/image/Image';

/**
 * A lesser picture of a list's cell, which loads after the main ones. In a cell that the list uses again it is asked
 * for once the rest is drawn, and not at all when a fling hands the cell on before that.
 */
export function DeferredImage({ source, ...props }: Omit<ImageProps, 'source'> & { source: string }) {
  const dueSource = useDeferredValue(source);
  return (
    <Image
      {...props}
      priority="low"
      source={dueSource === source ? source : undefined}
      recyclingKey={source}
    />
  );
}
