/** What each text size is for. A text takes its size from here, so that growth is set in one place. */
export const textSize = {
  /** Badges and counters. */
  tiny: 9,
  /** Brand names over a product, chips. */
  fine: 10,
  /** Notes, and links beside a text. */
  small: 11,
  /** Buttons, field labels and messages. */
  label: 12,
  body: 13,
  /** Rows, and the titles of bars. */
  base: 14,
  /** A text that leads a screen, and search terms. */
  lead: 15,
  /** Names of products. */
  name: 16,
  /** What the shopper types. */
  entry: 17,
  sheetTitle: 18,
  heading: 20,
  title: 22,
  sectionTitle: 23,
  pageTitle: 24,
  greeting: 28,
  display: 34,
  hero: 35,
};
