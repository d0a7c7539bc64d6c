/*
 * Covers two components: the video overlay, which must call its stop handler from both ways out,
 * and the home picture, whose style must follow its failures and loads.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { awaited } from '@/platform/image/awaited';
import { Image } from '@/platform/image/Image';
import { Video } from '@/platform/video/Video';
import { pressBack } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { HomeProductImage } from './HomeProductImage';
import { PDPVideo } from './PDPVideo';

it('plays a product video until the shopper collapses it or goes back', async () => {
  const handleStopVideo = jest.fn();
  renderWithApp(<PDPVideo videoItem={{ uri: 'runway.mp4' }} handleStopVideo={handleStopVideo} />);
  expect(screen.UNSAFE_getByType(Video).props.source).toBe('runway.mp4');
  fireEvent.press(await screen.findByRole('button', { name: 'Collapse product video' }));
  expect(handleStopVideo).toHaveBeenCalledTimes(1);
  // True means that the key press was handled. The mock does not remove the overlay, so it is
  // still there to count a second call.
  expect(pressBack()).toBe(true);
  expect(handleStopVideo).toHaveBeenCalledTimes(2);
});

it('leaves no gap for a home picture until it can be loaded', () => {
  renderWithApp(<HomeProductImage imageData={{ uri: 'lamp.jpg' }} />);
  // Looked up anew on each call, to read the props after the latest event.
  const picture = () => screen.UNSAFE_getByType(Image);
  const isAwaited = () => StyleSheet.flatten(picture().props.style).position === awaited.position;
  fireEvent(picture(), 'error');
  expect(isAwaited()).toBe(true);
  fireEvent(picture(), 'load');
  expect(isAwaited()).toBe(false);
});
