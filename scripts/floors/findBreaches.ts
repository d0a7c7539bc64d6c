/*
 * Decides whether a file may import what it does, from paths and names alone. Each import is
 * resolved to a path from the root, or counts as a package, and then meets the rules in turn until
 * one is broken. Folders are compared by their row in `FLOORS`. Changes to the basket are found
 * separately, by searching the code's text.
 */
import { posix } from 'node:path';
import { FLOORS } from './floors';

export interface Import {
  /** As written in the file. */
  from: string;
  /** The names that it needs at run time; none for `import type`. */
  values: string[];
}

const BESIDE_SRC = /^(e2e|sandbox|scripts|testing)\//;
/** Where packages keep what they export from elsewhere. */
const PRIVATE_FILE = /\/(src|lib|build|dist|Libraries)\//;
/**
 * Plain `react-native` does not match, since `packageBreach` looks at the names taken from it;
 * `react-native-svg` is allowed everywhere.
 */
const NATIVE_PACKAGE = /^(expo($|[-/])|@expo\/|@?react-native-(?!svg)|@preeternal\/)/;

/** The path from the project's root; nothing for a package. */
function resolve(file: string, from: string): string | undefined {
  if (from.startsWith('.')) return posix.join(posix.dirname(file), from);
  if (!from.startsWith('@/')) return undefined;
  const target = posix.normalize(from.slice(2));
  // `@/` means `src`, except before the folders beside it: `@/state/hooks` is `src/state/hooks`,
  // but `@/testing/sandbox` is `testing/sandbox`.
  return BESIDE_SRC.test(target) ? target : posix.join('src', target);
}

/**
 * `src/state/cart/x.ts` gives `state`, and `src/screens/Cart/list/y` gives `screens/Cart`; a path
 * outside `src` gives nothing.
 */
const folderOf = (path: string) => /^src\/((?:features\/|screens\/)?[^/]+)/.exec(path)?.[1];

const floorOf = (folder: string) =>
  FLOORS.findIndex((row) => row.includes(folder.replace(/^screens\/.*/, 'screens/*')));

const isDormant = (path: string) => path.includes('/dormant/');

function packageBreach(file: string, { from, values }: Import): string | undefined {
  // Comes before the exemption of platform, which may not reach into a package's own files either.
  if (PRIVATE_FILE.test(from))
    return "private-files: any upgrade can change a package's own files; import its entry";
  if (file.startsWith('src/platform/')) return undefined;
  if (NATIVE_PACKAGE.test(from)) return 'native-modules: only platform talks to native modules';
  if (from === 'react-native' && values.includes('Platform'))
    return 'native-modules: ask platform/device, because the browser poses as a phone';
  if (from === 'react-native' && values.includes('Modal') && !isDormant(file))
    return 'modals: take the one of platform/modal, because on iOS only the navigator may present';
}

function floorBreach(folder: string, target: string, { values }: Import): string | undefined {
  const other = folderOf(target);
  // Comes before the exemption of types, so even an `import type` from outside `src` is a breach.
  if (!other) return 'floors: what ships imports nothing from outside src';
  if (other === folder || values.length === 0 || target.startsWith('src/state/selectors/')) return undefined;
  if (folder.startsWith('screens/') && other.startsWith('screens/'))
    return 'screens: no screen imports another; move what they share into a feature';
  // Equal rows count as a breach, too: `features/tiles` is in row 9 and `features/bag` in row 15,
  // so tiles may not import bag, while bag may import tiles.
  if (floorOf(other) >= floorOf(folder))
    return `floors: ${folder} imports only from lower floors, and ${other} is not one`;
}

function importBreach(file: string, imported: Import): string | undefined {
  const target = resolve(file, imported.from);
  // Dormant code and the sandbox come first, because these rules also hold for tests and for files
  // outside `src`, which have no floor.
  if (target && isDormant(target) && !isDormant(file))
    return 'dormant: what runs, and its tests, need nothing of what is there for other apps';
  if (file.startsWith('sandbox/') && target && !target.startsWith('sandbox/'))
    return "sandbox: it imports no app code, so that it cannot share the app's mistakes";

  // Tests use the real store and clients, whatever their floor.
  const folder = file.includes('.test.') ? undefined : folderOf(file);
  const breach = folder && (target ? floorBreach(folder, target, imported) : packageBreach(file, imported));
  // The style of the path is judged last, so `../Checkout/x` in the Cart screen is reported as
  // `screens`, not `paths`.
  return breach || (imported.from.startsWith('../') ? 'paths: import through @/ or ./' : undefined);
}

const BASKET_CHANGES = [
  'add(?:GiftToCart|Lines|Payment|ShippingMethod)|applyPromo|calculateBasket|checkNonShoppableItems',
  'customSubmitOrder|customUpdateCartItemQty|remove(?:Payment|Promo)|submitOrder',
  'set(?:BillingAddress|CustomerInfo|Shipment|ShipmentAddress)',
  'update(?:CartItem|CartItemShipment|Payment|Shipment)',
];
/**
 * Spaces and line breaks may stand around the dot. The lookbehind skips longer names and
 * properties such as `x.commerceDataSource`, and the closing bracket makes the whole method name
 * match.
 */
const BASKET_CALL = new RegExp(
  `(?<![.\\w])commerceDataSource\\s*\\.\\s*(${BASKET_CHANGES.join('|')})\\(`,
  'g',
);

/** Changes to the basket take turns, which only `state/cart` gives out. */
export function findBasketBreaches(file: string, code: string): string[] {
  if (file.includes('.test.') || !file.startsWith('src/') || file.startsWith('src/state/cart/')) return [];
  return [...code.matchAll(BASKET_CALL)].map(
    ([, name]) => `${file}: "${name}": basket: only state/cart changes the basket; see its changeBasket`,
  );
}

/** One line for each rule that the file breaks. */
export function findBreaches(file: string, imports: Import[]): string[] {
  const folder = folderOf(file);
  // Without a row nothing can be compared, so the file gets this one line whatever it imports.
  if (folder && floorOf(folder) < 0) return [`${file}: floors: ${folder} is not in the table`];

  return imports.flatMap((imported) => {
    const breach = importBreach(file, imported);
    return breach ? [`${file}: "${imported.from}": ${breach}`] : [];
  });
}
