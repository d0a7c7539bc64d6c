import type { ComponentType } from 'react';
import { InjectionToken } from '@/framework/di/InjectionToken';

export interface StyleQuizDrawerProps {
  currentScreenRoutePath: string;
  closeStyleQuiz: () => void;
}

/** The quiz opens the sign-in forms and they open the quiz, so the app supplies it at start-up. */
export const STYLE_QUIZ_DRAWER_TOKEN = new InjectionToken<ComponentType<StyleQuizDrawerProps>>(
  'STYLE_QUIZ_DRAWER',
);
