/*
 * Passes two React Native touchables through the shared `asLink`, each typed with the props of its
 * own touchable.
 */
import {
  TouchableOpacity,
  type TouchableOpacityProps,
  TouchableWithoutFeedback,
  type TouchableWithoutFeedbackProps,
} from 'react-native';
import { asLink } from '@/qvcomponents/touchableLinks';

export const TouchableOpacityLink = asLink<TouchableOpacityProps>(TouchableOpacity);
export const TouchableWithoutFeedbackLink = asLink<TouchableWithoutFeedbackProps>(TouchableWithoutFeedback);
