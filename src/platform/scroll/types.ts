/** How much of a scroll view lies under bars, in points. */
export interface Covers {
  coveredTop?: number;
  coveredBottom?: number;
}
