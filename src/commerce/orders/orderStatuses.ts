/** The status texts of the order services that the app tells apart. */
export const ORDER_STATUSES = {
  RELEASED: 'Released',
  BACKORDERED: 'Backordered',
  IN_SHIPMENT: 'Included In Shipment',
  PART_IN_SHIPMENT: 'Partially Included In Shipment',
  PART_SHIPPED: 'Partially Shipped',
  SHIPPED: 'Shipped',
} as const;

/** The status of an order or a line of which nothing more comes. */
export const CANCELLED_STATUS = 'Cancelled';
