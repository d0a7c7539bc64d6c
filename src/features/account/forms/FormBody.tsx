import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { FormScrollView } from '@/foundation/forms/FormScrollView';

/** The part of an account screen that scrolls. Its controls answer the first tap while the keyboard is up. */
export const FormBody = (props: ComponentProps<typeof FormScrollView>) => (
  <FormScrollView contentContainerStyle={styles.content} {...props} />
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 20 },
});
