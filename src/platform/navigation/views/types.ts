import type { ReactNode } from 'react';
import type { AnimatedProperty } from '@/platform/navigation/types';

export interface LayerProps {
  /** Something lies above: the layer is out of reach of focus and screen readers. */
  covered: boolean;
  /** Nothing of the layer can be seen. */
  hidden?: boolean;
  /** A modal's way in. Phones leave it to the native stack. */
  entrance?: { axis: 'x' | 'y'; slide?: AnimatedProperty };
  dialog?: { label?: string; sheet: boolean; onDismiss?: () => void };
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
