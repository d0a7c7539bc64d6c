/**
 * Picks the horizontal carousel's page indicator; leaving it out acts like Dots.
 */
export enum PaginationType {
  Dots = 0,
  Numbers = 1,
}
