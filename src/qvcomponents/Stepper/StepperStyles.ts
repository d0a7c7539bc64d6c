/*
 * Holds the stepper's styles, with one bordered frame shared by the horizontal and vertical
 * containers.
 */
import { StyleSheet } from 'react-native';

/**
 * The const assertion keeps 'center' a literal type; widened to string, it wouldn't fit the
 * alignment properties.
 */
const frame = {
  alignItems: 'center',
  justifyContent: 'center',
  padding: 5,
  borderWidth: 1,
  borderColor: '#333',
} as const;

export const StepperStyles = StyleSheet.create({
  buttonImage: { width: 25, height: 25 },
  buttonIncreaseHorizontalLeft: { marginLeft: 5 },
  counterHorizontalCenter: { marginHorizontal: 10 },
  counterHorizontalLeft: { marginRight: 10 },
  counterVertical: { marginVertical: 10 },
  stepperHorizontalContainer: { ...frame, flexDirection: 'row' },
  stepperVerticalContainer: { ...frame, flexDirection: 'column' },
  buttonDisable: { tintColor: '#df3c2b', borderRadius: 1 },
});
