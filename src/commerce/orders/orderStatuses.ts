/** The status texts of the order services that the app tells apart. */
export const ORDER_STATUSES = {
  RELEASED: 'Released',
  BACKORDERED: 'Backordered',
  IN_SHIPMENT: 'Included In Shipment',
  PART_IN_SHIPMENT: 'Partially Included In Shipment',
  PART_SHIPPED: 'Partially Shipped',
  SHIPPED: 'Shipped',
} as const;

/** Nothing more comes of such an order, or of such a line. */
export const CANCELLED_STATUS = 'Cancelled';
