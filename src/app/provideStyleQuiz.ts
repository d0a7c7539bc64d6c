import { lazy } from 'react';
import { STYLE_QUIZ_DRAWER_TOKEN } from '@/features/signIn/modals/styleQuizDrawer';
import { Injector } from '@/framework/di/Injector';

const VorerozivoroDrawer = lazy(async () => ({
  default: (await import('@/features/styleQuiz/VorerozivoroDrawer')).VorerozivoroDrawer,
}));

/** Lets the sign-in forms lead into the quiz, whose code loads when one first does. */
export function provideStyleQuiz(): void {
  Injector.provide({ provide: STYLE_QUIZ_DRAWER_TOKEN, useValue: VorerozivoroDrawer });
}
