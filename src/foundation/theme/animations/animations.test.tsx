/*
 * Renders each entry of the animation table at progress 0 and at 0.7, and expects the two drawings
 * to differ.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { lottie } from './lottie';

it.each(Object.entries(lottie))('%s follows its progress', (_, Animation) => {
  const progress = new Animated.Value(0);
  render(<Animation progress={progress} />);
  const firstFrame = JSON.stringify(screen.toJSON());

  act(() => progress.setValue(0.7));
  expect(JSON.stringify(screen.toJSON())).not.toBe(firstFrame);
});
