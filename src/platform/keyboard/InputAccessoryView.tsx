export { InputAccessoryView } from 'react-native';
