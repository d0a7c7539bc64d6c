/*
 * Renders a row that opens the feedback modal and passes on the location its caller gave, with the
 * arrow hidden unless asked for.
 */
import { StyleSheet } from 'react-native';
import type { AppFeedbackLocation } from '@/analytics/events/account';
import { openFeedbackModal } from '@/analytics/openFeedbackModal';
import { Link, type LinkProps } from '@/components/Link/Link';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';

interface Props extends Pick<LinkProps, 'showArrow' | 'containerStyles' | 'titleStyles'> {
  location: AppFeedbackLocation;
}

export function AppFeedbackBar({ location, showArrow = false, containerStyles, titleStyles }: Props) {
  return (
    <Link
      containerStyles={[styles.outline, containerStyles]}
      titleStyles={titleStyles}
      icon={assetsImages.chat2}
      title={string(keys.appFeedback.shareAppFeedback)}
      showArrow={showArrow}
      onPress={() => openFeedbackModal(location)}
    />
  );
}

/**
 * The caller's containerStyles come later in the style array, so they win over this border: the
 * product page footer passes borderWidth 0 to drop it.
 */
const styles = StyleSheet.create({ outline: { borderWidth: 1 } });
