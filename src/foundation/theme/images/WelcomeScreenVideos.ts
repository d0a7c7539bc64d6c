import { imageSet } from './imageSet';

/** The backdrops of the onboarding steps. They are stills: draw them as images. */
export const WelcomeScreenVideos = imageSet({
  welcome: require('@/assets/images/midnight.jpg'),
  geolocation: require('@/assets/images/forest.jpg'),
  notifications: require('@/assets/images/claret.jpg'),
});
