/** The zoom views of a window lie in one, which stands above any scroll view: that would take their touches. */
export { GestureHandlerRootView as ZoomRoot } from 'react-native-gesture-handler';
