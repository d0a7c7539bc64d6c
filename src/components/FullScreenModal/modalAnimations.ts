/*
 * Describes, as plain data for the navigation options, how modals and pushed screens move. Each
 * entrance has an exit that runs the same way back, so a change to one distance or duration
 * belongs in both.
 */
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/foundation/constants/layout';
import type { AnimatedProperty, AnimationOptions, ViewAnimation } from '@/platform/navigation/types';

const height = Math.round(SCREEN_HEIGHT);

/**
 * Slows down towards the end. Without a `factor` the field stays undefined and the choice is left
 * to the navigation side.
 */
const slide = (from: number, to: number, duration: number, factor?: number): AnimatedProperty => ({
  from,
  to,
  duration,
  interpolation: { type: 'decelerate', factor },
});

/** Rises from the bottom edge. */
export const modalAnimations: AnimationOptions = {
  showModal: { enabled: true, enter: { translationY: slide(height, 0, 700) } },
  dismissModal: { enabled: true, exit: { translationY: slide(0, height, 700) } },
};

/**
 * Enters from the right edge and leaves by it.
 */
export const rightToLeftmodalAnimations: AnimationOptions = {
  showModal: { enabled: true, enter: { translationX: slide(SCREEN_WIDTH, 0, 700) } },
  dismissModal: { enabled: true, exit: { translationX: slide(0, SCREEN_WIDTH, 700) } },
};

/** A quicker slide that starts once the content has been drawn. */
export const slideInFromRightAnimation: AnimationOptions = {
  showModal: {
    enabled: true,
    waitForRender: true,
    enter: { translationX: slide(SCREEN_WIDTH, 0, 500, 1.2) },
  },
  dismissModal: { enabled: true, exit: { translationX: slide(0, SCREEN_WIDTH, 500) } },
};

/**
 * Slides by a full screen width while fading in, both over 500 ms so that they end together.
 */
export const contentPushAnimation: ViewAnimation = {
  translationX: { from: SCREEN_WIDTH, to: 0, duration: 500 },
  alpha: { from: 0, to: 1, duration: 500 },
};

/**
 * The push in reverse, for going back.
 */
export const contentPopAnimation: ViewAnimation = {
  translationX: { from: 0, to: SCREEN_WIDTH, duration: 500 },
  alpha: { from: 1, to: 0, duration: 500 },
};
