import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';

export enum OnboardingSteps {
  first,
  second,
  third,
  fourth,
}

export interface OnboardingPage {
  /** Plays the splash animation over the page. */
  showInitialLogo?: boolean;
  /** Loops over the still, without sound. */
  video?: number;
  image?: ImageSourcePropType;
  /** The brand's emblem and word mark, in the middle of the page. */
  logo?: ImageSourcePropType;
  logoSub?: ImageSourcePropType;
  title?: string;
  description?: ReactNode;
  showBenefitsCarousel?: boolean;
  /** The name under which the performance monitor records the press that leaves the page. */
  dtActionName?: string;
}

/** The final choice: "/sign-in", "/join" or the path where a guest begins. */
export type HandleNavTo = (path: string, action?: DynatraceAction) => void;

export interface OnboardingComponentProps {
  currentScreenRoutePath: string;
  handleNavTo: HandleNavTo;
}
