const { readdirSync } = require('node:fs');
const path = require('node:path');

/** What listings and product pages are made of. Their code is loaded ahead of the press that opens them. */
const FOLDERS = [
  'node_modules/@shopify/flash-list/dist',
  'src/commerce/normalizers',
  'src/commerce/products',
  'src/components/InfiniteSwipeCarousel',
  'src/features/tiles',
  'src/screens/Category',
  'src/screens/ProductIndex',
];

const filesIn = (folder) =>
  readdirSync(folder, { recursive: true }).map((file) => [path.join(folder, file), true]);

/** The files whose imports run along with them, and not when they are first used. */
exports.ranWhole = (root) =>
  Object.fromEntries(FOLDERS.flatMap((folder) => filesIn(path.join(root, folder))));
