import { StyleSheet } from 'react-native';
import type { Notice } from '@/foundation/destinations/account';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';

/** A notice across the top of a screen's content. By default it says that something went wrong. */
export const Banner = ({ type = 'error', message = string(keys.errors.common) }: Partial<Notice>) => (
  <Notification type={type} containerStyle={styles.banner}>
    {message}
  </Notification>
);

const styles = StyleSheet.create({
  banner: { minHeight: 60, paddingTop: 12, paddingBottom: 12 },
});
