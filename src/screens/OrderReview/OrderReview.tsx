/*
 * Takes the placed order from the route data and hands it to the page, with the login state
 * deciding between the guest's view and the member's. Around the page it reports the order, lets
 * the page leave when the customer changes and closes it when the session ends. Members may also
 * get the quiz sheet above it.
 */
import { NotFound } from '@/features/shell/NotFound';
import type { OrderReviewRouteData } from '@/foundation/destinations/checkout';
import { useBottomBarHeight } from '@/foundation/hooks/useBottomBarHeight';
import { useRouteData } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useOnSessionEnd } from '@/framework/session/useOnSessionEnd';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useAppSelector } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';
import { OrderReviewComponent } from './OrderReviewComponent';
import { TakeStyleQuizModal } from './TakeStyleQuizModal';
import { useLeaveWithCustomer } from './useLeaveWithCustomer';
import { useOrderPlaced } from './useOrderPlaced';

/** The confirmation of the order that was just placed. */
export function OrderReview({ componentId }: ScreenProps) {
  const data = useRouteData<OrderReviewRouteData>();
  const { order, open, showStyleQuiz } = data;
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const bottomBarHeight = useBottomBarHeight();

  // These hooks stand before the early return, because React needs the same hooks in the same
  // order at each render. They therefore run without an order too.
  useOrderPlaced(componentId, data);
  useLeaveWithCustomer(componentId);
  useOnSessionEnd(useCloseScreen());

  // A link can name this route, but cannot bring an order.
  if (!order || !open) return <NotFound componentId={componentId} />;
  return (
    <>
      <OrderReviewComponent componentId={componentId} order={order} open={open} isGuest={!isLoggedIn} />
      {isLoggedIn && (
        <TakeStyleQuizModal bottomBarHeight={bottomBarHeight} showModal={Boolean(showStyleQuiz)} />
      )}
    </>
  );
}
