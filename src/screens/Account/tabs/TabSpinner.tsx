/*
 * Gives the account tabs one spinner with the same vertical spacing.
 */
import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/Loading/Spinner';

export const TabSpinner = () => <Spinner style={styles.spinner} />;

const styles = StyleSheet.create({
  spinner: { marginVertical: 30 },
});
