import { imageSet } from './imageSet';

/** The backdrops of the onboarding steps. They are stills: draw them as images. */
export const WelcomeScreenVideos = imageSet({
  welcome: require('@/src/assets/images/midnight.jpg'),
  geolocation: require('@/src/assets/images/forest.jpg'),
  notifications: require('@/src/assets/images/claret.jpg'),
});
