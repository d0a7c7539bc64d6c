/*
 * Holds static styles with no logic. The second sheet takes its button text and error text from
 * the first and extends its button, so a change to those entries in `FormStyles` shows in both
 * looks.
 */
import { StyleSheet } from 'react-native';

// Two plain looks for owners that draw a form of their own.

export const FormStyles = StyleSheet.create({
  textInput: { flex: 1, height: 40, borderWidth: 1, borderColor: '#ccc', fontSize: 14 },
  container: {},
  innerContainer: { flexDirection: 'row' },
  title: { fontSize: 30, textAlign: 'center' },
  button: { height: 40, alignSelf: 'stretch', justifyContent: 'center', backgroundColor: '#555' },
  buttonText: { fontSize: 14, color: 'white', textAlign: 'center' },
  errorMessageText: { color: 'red' },
});

/**
 * Spreads a button that is already built, so `FormStyles` must stay above it; the result is still
 * 40 high and gains a top margin of 10.
 */
export const FormFKStyles = StyleSheet.create({
  textInput: { height: 30, borderWidth: 1, borderColor: '#ccc' },
  container: { padding: 10 },
  inputContainer: { marginBottom: 10 },
  label: { marginBottom: 5 },
  button: { ...FormStyles.button, marginTop: 10 },
  buttonText: FormStyles.buttonText,
  errorMessageText: FormStyles.errorMessageText,
});
