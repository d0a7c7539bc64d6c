const { readdirSync } = require('node:fs');
const path = require('node:path');

/** What every screen runs a thousand times over. An import that is looked up at each use costs a call there. */
const BUSY = [
  'node_modules/expo-image/src',
  'node_modules/react-native/Libraries/Animated/nodes',
  'node_modules/react-native/Libraries/Renderer/implementations',
  'node_modules/react-native/src/private/animated',
  'src/platform/image',
  'src/platform/navigation',
];

/** What listings and product pages are made of. Their code is loaded ahead of the press that opens them. */
const LOADED_AHEAD = [
  'node_modules/@shopify/flash-list/dist',
  'src/commerce/normalizers',
  'src/commerce/products',
  'src/components/InfiniteSwipeCarousel',
  'src/features/tiles/ProductItemPrices',
  'src/features/tiles/ProductTile',
  'src/features/tiles/Recommendations',
  'src/features/tiles/WishlistIcon',
  'src/screens/Category',
  'src/screens/ProductIndex',
];

const filesIn = (folder) =>
  readdirSync(folder, { recursive: true }).map((file) => [path.join(folder, file), true]);

/** The files whose imports run along with them, and not when they are first used. */
exports.ranWhole = (root) =>
  Object.fromEntries([...BUSY, ...LOADED_AHEAD].flatMap((folder) => filesIn(path.join(root, folder))));
