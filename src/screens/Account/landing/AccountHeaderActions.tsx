/*
 * Draws the row of buttons in the member's header: the inbox, if its feature is on, and the
 * personal code, if the brand has one. The unread count is derived from the content cards and goes
 * to three places: the badge over the inbox button, that button's spoken label and the badge on
 * the account tab. Both buttons share one wrapper that turns a destination function into a press
 * handler.
 */
import { useEffect } from 'react';
import { type ImageSourcePropType, type ImageStyle, StyleSheet, View } from 'react-native';
import { useContentCards } from '@/analytics/braze/useContentCards';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { brandRules } from '@/foundation/brand/brandRules';
import { toInbox } from '@/foundation/destinations/account';
import type { Destination } from '@/foundation/destinations/destination';
import { toCheckInQRCode } from '@/foundation/destinations/stores';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { ComponentIdKeys } from '@/foundation/navigation/ComponentIdKeys';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Navigation } from '@/platform/navigation/Navigation';
import { UnreadBadge } from './UnreadBadge';

interface HeaderActionProps {
  icon: ImageSourcePropType;
  iconStyle?: ImageStyle;
  text: string;
  accessibilityLabel?: string;
  dtActionName?: string;
  /**
   * A function, so that the destination is built on the press and not while rendering.
   */
  to: () => Destination;
}

/**
 * `to` is taken out because the rest is spread onto CTAButton. The props written after the spread
 * win over any of the same name.
 */
function HeaderAction({ to, ...button }: HeaderActionProps) {
  const navigator = useNavigator();
  return (
    <CTAButton
      {...button}
      type={CTAButtonTypes.secondary}
      handleOnPress={() => navigator.open(...to())}
      style={styles.action}
      styleText={styles.text}
    />
  );
}

/** The number of inbox cards that have not been opened. It is also shown on the main brand's account tab. */
function useUnreadCount(): number {
  // Cards that are not there yet count as zero unread.
  const count = useContentCards()?.filter(({ clicked }) => !clicked).length ?? 0;

  useEffect(() => {
    // Zero is sent as an empty string instead of being skipped, because a merge leaves alone
    // whatever it is not given and the old number would stay on the tab. A count of 3 is sent as
    // "3".
    Navigation.mergeOptions(ComponentIdKeys.QM_ACCOUNT_TAB, {
      bottomTab: { badge: count ? String(count) : '', badgeColor: palette.buttonPrimary },
    });
  }, [count]);

  return count;
}

function InboxIcon() {
  // The hook runs only while this component is mounted, so with the Braze feature off nothing here
  // touches the tab's badge.
  const count = useUnreadCount();
  // The badge is hidden from screen readers, so the number has to be spoken as part of the
  // button's label: with 3 unread cards, ", 3" is added to it. At zero the label stands alone.
  const label = string(keys.accessibilityLabels.accountInbox);
  return (
    <View>
      <HeaderAction
        icon={assetsImages.inboxIcon}
        iconStyle={styles.envelope}
        text={string(keys.account.inbox)}
        accessibilityLabel={count ? `${label}, ${count}` : label}
        to={toInbox}
      />
      <UnreadBadge count={count} />
    </View>
  );
}

export const AccountHeaderActions = () => (
  <View style={styles.row}>
    {featureEnabled(Features.BRAZE) && <InboxIcon />}
    {brandRules.hasPersonalCode && (
      <HeaderAction
        icon={assetsImages.marliPassIcon}
        text={string(keys.account.myCode)}
        dtActionName={string(keys.dtCustomActions.myCode)}
        to={toCheckInQRCode}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 24 },
  action: { minHeight: 44, borderWidth: 0, backgroundColor: 'transparent' },
  text: { fontSize: textSize.small },
  envelope: { width: 20, height: 15 },
});
