/*
 * Builds the size chart page for a division from tables kept as text. Each row is one string with
 * its cells split by `|`, and the first row holds the column headings. The charts may differ in
 * their number of columns, since the table is drawn from whatever cells a row has.
 */
import { html } from 'hono/html';
import type { Page } from './layout';

const MEN = [
  'Size|Chest|Waist|Sleeve',
  'XS|32-34|26-28|31',
  'S|35-37|28-30|32',
  'M|38-40|31-34|33',
  'L|42-44|35-38|34',
  'XL|46-48|40-42|35',
  'XXL|50-52|43-45|36',
];

const CHARTS = new Map([
  [
    'women',
    [
      'Size|Bust|Waist|Hip',
      'XS (2)|33|26|36',
      'S (4-6)|34-35|27-28|37-38',
      'M (8)|36|29|39',
      'L (10)|37|30|40',
      'XL (12)|39|32|42',
    ],
  ],
  [
    'children',
    [
      'Size|Height|Chest|Waist',
      '3M-6M|22-27|17|17',
      '12M-18M|28-32|19|19',
      '4-5|39-44|23|21',
      '6|45-47|24|22',
      '7-8|48-52|26|23',
    ],
  ],
  [
    'home',
    [
      'Size|Width|Length',
      'Twin|39|75',
      'Queen|60|80',
      'King|78|80',
      'Hand Towel|16|32',
      'Bath Towel|30|56',
      'Bath Sheet|35|66',
    ],
  ],
]);

/**
 * Case does not matter, and a missing or unknown division gets the men's chart, so there is always
 * a page.
 */
export function sizeChart(division = ''): Page {
  // `S|35-37|28-30|32` becomes four cells. Each row needs as many bars as its heading row, or its
  // cells would slip out of line with the headings.
  const [head = [], ...rows] = (CHARTS.get(division.toLowerCase()) ?? MEN).map((row) => row.split('|'));
  return {
    title: 'Size Chart',
    body: html`<p class="centred">All measurements are in inches. Between two sizes, choose the larger.</p>
      <table>
        <tr>${head.map((cell) => html`<th scope="col">${cell}</th>`)}</tr>
        ${rows.map((row) => html`<tr>${row.map((cell) => html`<td>${cell}</td>`)}</tr>`)}
      </table>`,
  };
}
