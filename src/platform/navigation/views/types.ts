import type { ReactNode } from 'react';
import type { StackNode } from '@/platform/navigation/model/tree';
import type { AnimatedProperty, Options } from '@/platform/navigation/types';

export interface LayerProps {
  /** Something lies above: the layer is out of reach of focus and screen readers. */
  covered: boolean;
  /** Nothing of the layer can be seen. */
  hidden?: boolean;
  /** In a browser, which has no native stack: a modal's way in. */
  entrance?: { axis: 'x' | 'y'; slide?: AnimatedProperty };
  dialog?: { label?: string; sheet: boolean; onDismiss?: () => void };
  backgroundColor?: string;
  children: ReactNode;
}

export interface ScreenFrameProps
  extends Pick<LayerProps, 'covered' | 'hidden' | 'backgroundColor' | 'children'> {
  nodeKey: string;
  options?: Options;
}

export interface ModalFrameProps extends Pick<LayerProps, 'covered' | 'children'> {
  modal: StackNode;
  isLowest: boolean;
  /** The modal leaves a strip of the screen below in sight. */
  isSheet: boolean;
}

export interface TabFrameProps {
  selected: boolean;
  children: ReactNode;
}

export interface LoadFailureProps {
  componentId: string;
  error: unknown;
  retry: () => void;
}

/** How the bars look where the options are silent. */
export interface NavigationAppearance {
  fontFamily: string;
  textColor: string;
  backgroundColor: string;
  separatorColor: string;
  badgeTextColor: string;
}
