/*
 * Builds the list of sections for the confirmation's accordion, with the pick-up section first
 * when the order has one, and the order's summary after it.
 */
import { compact } from 'es-toolkit/array/compact';
import type { PlacedOrder } from '@/commerce/records/order';
import type { AccordionItem } from '@/components/Accordion/CartItemAccordion';
import { keys, string } from '@/foundation/i18n/i18n';
import { checkIfHasBopis } from './orderFacts';
import { PickUpInfo } from './pickUp/PickUpInfo';
import { ReviewOrderSummary } from './summary/ReviewOrderSummary';

const { pickUpInfo, orderSummary } = keys.orderReviewComponent;

/**
 * Without a pick-up the first entry is false and compact drops it, so the list has one item. The
 * summary starts open, and the pick-up section sets no state.
 */
export const generateAccordionItems = (order: PlacedOrder, isLoggedIn: boolean) =>
  compact<AccordionItem | false>([
    checkIfHasBopis(order) && { title: string(pickUpInfo.title), content: <PickUpInfo order={order} /> },
    {
      title: string(orderSummary.title),
      content: <ReviewOrderSummary order={order} isLoggedIn={isLoggedIn} />,
      state: 'open',
    },
  ]);
