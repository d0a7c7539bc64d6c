/*
 * Puts the gift card balance check in the app's screen frame, with a title and without the
 * header's right-hand actions; the check itself needs nothing from the route.
 */
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import type { ScreenProps } from '@/framework/router/types';
import { GiftBalanceComponent } from './GiftBalanceComponent';

export function PDPGiftCardBalance({ componentId }: ScreenProps) {
  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.giftCardBalance)}
      headerComponentProps={{ hideRightActions: true }}
    >
      <GiftBalanceComponent />
    </ScreenWrapper>
  );
}
