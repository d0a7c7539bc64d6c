import type { ScrollViewProps } from 'react-native';
import { os } from '@/platform/device/device';

/**
 * Lets a swipe go no further than the next of a scroll view's `snapToOffsets`. Beside these, iOS passes over
 * `disableIntervalMomentum` and looks for a stop where the fling would end: without a glide, that is where the
 * finger lets go.
 */
export const stopAtNextOffset = (
  decelerationRate: ScrollViewProps['decelerationRate'],
): Pick<ScrollViewProps, 'decelerationRate' | 'disableIntervalMomentum'> =>
  os === 'ios' ? { decelerationRate: 0 } : { decelerationRate, disableIntervalMomentum: true };
