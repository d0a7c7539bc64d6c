/*
 * Adds, merges, changes and removes basket lines, and keeps the gift-box line in step with the
 * lines packed in boxes. Lines are changed in place, and the stock is checked after the change,
 * because that check adds up the lines in the basket. Merging two baskets uses the step that skips
 * the stock.
 */
import { omit } from 'es-toolkit/object/omit';
import { pick } from 'es-toolkit/object/pick';
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { findStore } from '@/sandbox/catalogue/stores';
import { newId } from '@/sandbox/shop/newId';
import type { Basket, CustomAttributes, Line, Shop } from '@/sandbox/shop/types';
import { Fault } from '@/sandbox/shopApi/Fault';
import { assertAvailable } from './availability';
import { unitPricesOf } from './linePrices';
import { GIFT_BOX_ID, isMoney, productOf, requireVariant } from './products';

const MESSAGE_FIELDS = ['c_greeting', 'c_message1', 'c_message2', 'c_sender'];
/**
 * The word boundaries keep these letters from matching inside a longer word. Without the g flag,
 * test() remembers no position between calls.
 */
const OFFENSIVE_WORDS = /\b(asshole|bastard|bitch|fuck\w*|shit\w*)\b/i;
/** Attributes that tell how a line got into the bag or is packed, not what it is. */
const INCIDENTAL_FIELDS = [...MESSAGE_FIELDS, 'c_hasGiftBox', 'c_masterProdId', 'c_tamselProductSetID'];

export interface LineChanges {
  variantId?: string;
  quantity?: number;
  gift?: boolean;
  /** A store makes it a pick-up line, null a delivered one. */
  storeId?: string | null;
  custom?: CustomAttributes;
}

export const hasGiftBox = (line: Line) => line.custom.c_hasGiftBox === true;

export const isMonogrammed = (line: Line) => line.custom.c_isMonogramProduct === true;

export const newLine = (variantId: string, quantity: number): Line => ({
  id: newId(),
  variantId,
  quantity,
  gift: false,
  options: [],
  custom: {},
});

/**
 * Two lines are equal if these parts are. For money products every attribute counts, so cards with
 * different messages stay apart; for others the message is ignored, and options count only on a
 * monogrammed line.
 */
function identityOf(line: Line) {
  const custom = isMoney(productOf(line))
    ? line.custom
    : omit(line.custom, [...INCIDENTAL_FIELDS, 'c_isMonogramProduct']);
  return [line.variantId, line.storeId, isMonogrammed(line) ? line.options : [], custom];
}

function dropLine(basket: Basket, line: Line) {
  // Lines are compared by reference, so the caller must pass the basket's own object and not a
  // copy.
  basket.lines = basket.lines.filter((each) => each !== line);
}

function changeGiftBoxCount(basket: Basket, change: number) {
  const boxes = basket.lines.find((line) => line.variantId === GIFT_BOX_ID);
  // Without a gift-box line there is nothing to lower, so a negative change is ignored.
  if (!boxes) {
    if (change > 0) basket.lines.push(newLine(GIFT_BOX_ID, change));
    return;
  }
  boxes.quantity += change;
  if (boxes.quantity <= 0) dropLine(basket, boxes);
}

function assertPolite(custom: CustomAttributes) {
  const texts = Object.values(pick(custom, MESSAGE_FIELDS));
  if (texts.some((text) => OFFENSIVE_WORDS.test(String(text)))) {
    throw new Fault(400, 'InvalidGiftMessageException', 'The message holds offensive language.');
  }
}

export function assertPickUpStore(storeId: string) {
  if (!findStore(storeId)?.offersPickUp) {
    throw new Fault(400, 'InvalidStoreException', `Store '${storeId}' offers no pick-up.`, {
      storeId,
    });
  }
}

/** Adds the line, or raises an equal one, without looking at the stock. */
export function putLine(basket: Basket, line: Line) {
  const equal = basket.lines.find((each) => isEqual(identityOf(each), identityOf(line)));
  if (!equal) {
    basket.lines.push(line);
    if (hasGiftBox(line)) changeGiftBoxCount(basket, line.quantity);
    return line;
  }
  // The boxes held before must be read before quantity and attributes change. A boxed line of 2
  // raised by 3 adds 3 boxes; an unboxed 2 that takes on the box from an added 1 adds 3 as well.
  const boxedBefore = hasGiftBox(equal) ? equal.quantity : 0;
  equal.quantity += line.quantity;
  equal.gift ||= line.gift;
  // On a conflict the attributes already in the basket win; the new line only fills in missing
  // ones.
  equal.custom = { ...line.custom, ...equal.custom };
  changeGiftBoxCount(basket, (hasGiftBox(equal) ? equal.quantity : 0) - boxedBefore);
  return equal;
}

export function addLine(shop: Shop, basket: Basket, line: Line, storeId?: string | null) {
  if (!unitPricesOf(line).price.greaterThan(0)) {
    throw new Fault(400, 'InvalidProductItemException', 'The product needs an amount above 0.', {
      productId: line.variantId,
    });
  }
  assertPolite(line.custom);
  if (storeId) assertPickUpStore(storeId);
  // The line has to be in the basket first, or its quantity would be missing from the sum that is
  // compared with the stock.
  assertAvailable(shop, basket, putLine(basket, { ...line, storeId: storeId ?? undefined }));
}

/**
 * Ticking or unticking the gift box moves the gift-box line. A change of quantity does not: the
 * client sets that line's quantity itself.
 */
export function changeLine(shop: Shop, basket: Basket, line: Line, changes: LineChanges) {
  const {
    variantId = line.variantId,
    quantity = line.quantity,
    gift = line.gift,
    storeId,
    custom = {},
  } = changes;
  assertPolite(custom);
  // Both values compare the old line with the wanted one, so they must be read before the
  // assignment below. Going from 3 to 2 needs no stock check, going from 2 to 3 does.
  const wasBoxed = hasGiftBox(line);
  const needsStock = quantity > line.quantity || variantId !== line.variantId || storeId !== undefined;

  Object.assign(line, {
    variantId: requireVariant(variantId).variant.id,
    quantity,
    gift,
    custom: { ...line.custom, ...custom },
  });
  if (storeId) assertPickUpStore(storeId);
  // Undefined leaves the delivery as it is, while null clears the store.
  if (storeId !== undefined) line.storeId = storeId ?? undefined;

  if (hasGiftBox(line) !== wasBoxed) {
    if (!productOf(line).giftWrappable) {
      throw new Fault(400, 'InvalidProductItemException', 'The product cannot be gift boxed.');
    }
    // Ticking the box on a line of 2 adds 2 boxes, and unticking it takes 2 away.
    changeGiftBoxCount(basket, wasBoxed ? -quantity : quantity);
  }
  if (quantity === 0) dropLine(basket, line);
  else if (needsStock) assertAvailable(shop, basket, line);
}

/**
 * The boxes go with the line: removing a boxed line of 2 lowers the gift-box line by 2, which
 * drops it if none are left.
 */
export function removeLine(basket: Basket, line: Line) {
  dropLine(basket, line);
  if (hasGiftBox(line)) changeGiftBoxCount(basket, -line.quantity);
}
