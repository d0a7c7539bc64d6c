import { useDeferredValue } from 'react';
import { Image, type ImageProps } from '@/platform/image/Image';

/**
 * A lesser picture of a list's cell. It is asked for once the rest is drawn, so the main pictures load first, and
 * not at all when a fling hands the cell on before that.
 */
export function DeferredImage({ source, ...props }: Omit<ImageProps, 'source'> & { source: string }) {
  const dueSource = useDeferredValue(source, '');
  return (
    <Image
      {...props}
      priority="low"
      source={dueSource === source ? source : undefined}
      recyclingKey={source}
    />
  );
}
