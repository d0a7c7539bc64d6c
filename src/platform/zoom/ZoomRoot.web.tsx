export { View as ZoomRoot } from 'react-native';
