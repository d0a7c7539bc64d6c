import { StyleSheet } from 'react-native';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { type AppFeedbackLocation, clickAppFeedbackAnalyticsEvent } from '@/analytics/events/account';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { LinkRow, type LinkRowProps } from './LinkRow';

interface Props extends Pick<LinkRowProps, 'showArrow' | 'containerStyles' | 'titleStyles'> {
  location: AppFeedbackLocation;
}

/** The form itself is an in-app message, which marketing shows in answer to the event. */
export function AppFeedbackBar({ location, showArrow = false, containerStyles, titleStyles }: Props) {
  const onPress = () => {
    void clickAppFeedbackAnalyticsEvent(location);
    BrazeAnalyticsSingleton.getInstance()?.initAppFeedback();
  };

  return (
    <LinkRow
      containerStyles={[styles.outline, containerStyles]}
      titleStyles={titleStyles}
      icon={assetsImages.chat2}
      title={string(keys.appFeedback.shareAppFeedback)}
      showArrow={showArrow}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ outline: { borderWidth: 1 } });
