/*
 * Maps the order documents of two services, the history and the single order's detail, and joins
 * them by order number. `normalizeOrders` expects details that have already been through
 * `normalizeSelectedOrder`, which gives undefined for a document that is no order's. Joining a
 * detail replaces the estimated date and gives the lines their ship type; an order without one
 * keeps its plain summary. The joins build new objects and leave their arguments as they were.
 */
import { CANCELLED_STATUS } from '@/commerce/orders/orderStatuses';
import {
  OrderDelieveryMethod,
  type OrderDetail,
  type OrderSummary,
  type OrderSummaryItem,
} from '@/commerce/records/orderHistory';
import type {
  HistoryLineDocument,
  HistoryOrderDocument,
  OrderDetailDocument,
} from '@/commerce/wire/orderHistory';
import { imgQueryParams } from '@/foundation/constants/images';

function lineImage({ ExtnImageLocation: location = '', ExtnImageID: id = '' }: HistoryLineDocument) {
  // Despite its name, the `lifestyle` preset is for the pictures whose id lacks that word.
  const preset = id?.includes('lifestyle') ? imgQueryParams.zuZir : imgQueryParams.lifestyle;
  return { uri: `${location}/${id}${preset}` };
}

function summaryItem(line: HistoryLineDocument): OrderSummaryItem {
  const trackingDetails = line.TrackingDetails?.TrackingDetail;
  // The last entry counts as the latest, so a line with T0 and then T1 is tracked by T1. An empty
  // list still gives a `tracking` with empty texts, whereas without a list `tracking` itself is
  // undefined.
  const latest = trackingDetails?.at(-1);
  return {
    itemId: line.ItemID,
    productId: line.ExtnIpShortSku,
    image: lineImage(line),
    statuses: line.OrderStatuses?.OrderStatus?.map(({ Status, StatusCode, StatusQuantity }) => ({
      status: Status,
      code: StatusCode,
      quantity: StatusQuantity,
    })),
    tracking: trackingDetails && {
      trackingId: latest?.TrackingNo ?? '',
      trackingUrl: latest?.TrackingURL ?? '',
    },
    serviceCode: line.CarrierServiceCode ?? '',
    shippingMethodDescription: line.ExtnCarrierServiceDescription,
  };
}

export function normalizeOrder(document: HistoryOrderDocument): OrderSummary {
  // Mapped first, because the containers below find their lines by the tracking number chosen
  // here. A line whose latest number is T1 is listed in parcel T1 alone, even if T0 stands in its
  // history.
  const items = document.OrderLines?.OrderLine?.map(summaryItem);
  // The order date serves as the estimate until `withDetail` puts a shipment's date in its place.
  return {
    orderId: document.OrderNo,
    orderOn: document.OrderDate,
    estimateDate: document.OrderDate,
    orderTotal: document.TotalAmount,
    orderStatus: document.OrderStatus,
    items,
    orderTrackingDetails: document.Containers?.Container?.map(({ TrackingNo, NarvarTrackingUrl }) => ({
      trackingId: TrackingNo,
      trackingUrl: NarvarTrackingUrl,
      orderItemIds: (items ?? [])
        .filter(({ tracking }) => tracking && tracking.trackingId === TrackingNo)
        .map(({ itemId }) => itemId),
    })),
  };
}

export function normalizeSelectedOrder(document?: OrderDetailDocument | null): OrderDetail | undefined {
  // Without a number it is no order's, but for the service's own failure.
  if (!document?.orderNo && document?.status !== 'Error') return undefined;
  // A failure of the service comes out as a detail with the status `Error`, whose `id` may be
  // undefined.
  return {
    id: document.orderNo,
    status: document.status,
    currency: document.currency,
    purchaseDate: document.purchaseDate,
    items: document.lines,
    shipments: document.shipments,
    payments: document.payments,
    billingAddress: document.billingAddress,
    shippingAddress: document.shippingAddress,
    billId: document.billToID,
    promos: document.orderPromos,
    phone: document.customerPhone,
    email: document.customerEmail,
    orderTotal: document.orderTotalsAmounts,
  };
}

export function withDetail(summary: OrderSummary, detail: OrderDetail): OrderSummary {
  // The first shipment that is sent and not cancelled dates the order; pick-ups are passed over.
  // If there is none, the estimate becomes undefined and does not fall back to the order date.
  const shipped = detail.shipments?.find(
    ({ deliveryMethod, status }) =>
      deliveryMethod === OrderDelieveryMethod.shipping && status !== CANCELLED_STATUS,
  );
  return {
    ...summary,
    selectedOrder: detail,
    estimateDate: shipped?.edd,
    // Both services list an order's lines in the same order.
    items: summary.items?.map((item, index) => ({ ...item, shipType: detail.items?.[index]?.shipType })),
  };
}

export function normalizeOrders(
  documents: HistoryOrderDocument[],
  details: (OrderDetail | undefined)[] = [],
): OrderSummary[] {
  return documents.map(normalizeOrder).map((summary) => {
    // Found by id and not by position, so the details may come in any order and may have gaps,
    // which `?.` steps over.
    const detail = details.find((candidate) => candidate?.id === summary.orderId);
    return detail ? withDetail(summary, detail) : summary;
  });
}
