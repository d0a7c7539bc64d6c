import { imageSet } from './imageSet';

/** The films behind the onboarding pages. */
export const WelcomeScreenVideos: Readonly<Record<'welcome' | 'geolocation' | 'notifications', number>> = {
  welcome: require('@/assets/videos/midnight.mp4'),
  geolocation: require('@/assets/videos/forest.mp4'),
  notifications: require('@/assets/videos/claret.mp4'),
};

/** What each film starts with, and what stands in for it until it plays. */
export const welcomeScreenPosters = imageSet({
  welcome: () => require('@/assets/images/midnight.jpg'),
  geolocation: () => require('@/assets/images/forest.jpg'),
  notifications: () => require('@/assets/images/claret.jpg'),
});
