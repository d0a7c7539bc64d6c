import type { ReactNode } from 'react';
import { ProgressBarTimer } from './ProgressBarTimer';
import { Dashes, ProgressBar, Track } from './positionIndicators';
import { type IndicatorProps, Indicators, type TimerOptions } from './types';

interface Options extends IndicatorProps {
  /** Where the indicator floats over its carousel. Without it, it stands in the flow. */
  position?: { top?: number; bottom?: number };
  timer?: TimerOptions;
}

/** The indicator of that kind, to be drawn inside a `CarouselProvider`. An unknown kind has none. */
export function renderIndicator(
  kind: string | undefined,
  { position, timer, ...look }: Options = {},
): ReactNode {
  const props: IndicatorProps = {
    ...look,
    style: [look.style, position && { position: 'absolute', ...position }],
  };
  switch (kind) {
    case Indicators.DASHED:
      return <Dashes {...props} />;
    case Indicators.GROW:
      return <ProgressBar {...props} />;
    case Indicators.GROW_TIMER:
      return <ProgressBarTimer {...timer} {...props} />;
    case Indicators.TRACK:
      return <Track {...props} />;
    default:
      return null;
  }
}
