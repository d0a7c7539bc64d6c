/*
 * Builds the help block at the foot of the product page: the style section, a heading and three
 * rows for chat, an appointment and feedback. The chat and appointment rows are small local
 * components that bind a title and an icon to one action, while the feedback row is shared and
 * restyled here.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { displayCurrentGladlyChat } from '@/analytics/liveChat/gladly';
import { Link } from '@/components/Link/Link';
import { useAppointment } from '@/features/appointment/useAppointment';
import { MyStyleSection } from '@/features/styleQuiz/MyStyleSection';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { AppFeedbackBar } from './AppFeedbackBar';

function LiveChatBar() {
  const title = string(keys.accessibilityLabels.liveChat);
  return <Link icon={assetsImages.chat} title={title} onPress={displayCurrentGladlyChat} />;
}

function BookAppointmentBar() {
  const { onAppointmentPress } = useAppointment();
  const title = string(keys.pdp.moreInfo.appointment);
  return <Link icon={assetsImages.bookAppointmentIcon} title={title} onPress={onAppointmentPress} />;
}

/** The ways to get help, which close the page. */
export const PDPFooterComponent = memo(function PDPFooterComponent() {
  // There are no props, so the memo keeps a render of the parent from reaching these rows.
  return (
    <>
      <MyStyleSection />
      <Text role="heading" style={styles.heading}>
        {string(keys.accountDetails.needHelp)}
      </Text>
      <LiveChatBar />
      <BookAppointmentBar />
      <AppFeedbackBar location="PDP" showArrow containerStyles={styles.ruleOnly} />
    </>
  );
});

/**
 * ruleOnly undoes the feedback row's own outline: borderWidth 0 clears its four sides, and the
 * more specific borderTopWidth 1 leaves a line on top alone.
 */
const styles = StyleSheet.create({
  ruleOnly: { borderWidth: 0, borderTopWidth: 1 },
  heading: fontStyle('large', { marginTop: 36, marginBottom: 24, letterSpacing: 0, textAlign: 'center' }),
});
