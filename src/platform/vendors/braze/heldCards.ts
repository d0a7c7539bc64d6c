/*
 * Holds the content cards, and remembers in storage which were clicked or viewed. Each read takes
 * the current cards, adds the stored marks, tells the subscribers and returns the same list. Cards
 * sent from outside replace the samples and start such a read.
 */
import { createEmitter } from '@/platform/events/createEmitter';
import { recordFailure } from '@/platform/failures/recordFailure';
import { storage } from '@/platform/storage/storage';
import { onVendorEvent, vendorAnswer } from '@/platform/vendors/recording';
import { sampleCards } from './sampleCards';
import type { BrazeContentCard } from './types';

type Mark = 'clicked' | 'viewed';

const keyOf = (cardId: string, mark: Mark) => `sandbox.contentCard.${cardId}.${mark}`;

/**
 * `undefined` means that none were sent yet. An empty list counts as sent, and shows no cards
 * instead of the samples.
 */
let sentCards: BrazeContentCard[] | undefined;

const updates = createEmitter<{ cards: BrazeContentCard[] }>();

async function withMarks(card: BrazeContentCard): Promise<BrazeContentCard> {
  // A mark on the card itself is enough; storage is asked only without one.
  const has = async (mark: Mark) => card[mark] || Boolean(await storage.getItem(keyOf(card.id, mark)));
  return { ...card, clicked: await has('clicked'), viewed: await has('viewed') };
}

/** The stand-in's content cards: the samples until it is sent others. What was read stays read on the device. */
export const heldCards = {
  /** As on Android, every read also counts as an update. */
  async get(): Promise<BrazeContentCard[]> {
    const cards = vendorAnswer('braze', 'getContentCards', sentCards ?? sampleCards());
    const marked = await Promise.all(cards.map(withMarks));
    updates.emit({ cards: marked });
    return marked;
  },
  onUpdate: updates.subscribe,
  // Tells no subscriber: the mark shows from the next read on.
  mark: (cardId: string, mark: Mark) =>
    void storage.setItem(keyOf(cardId, mark), 'true').catch(recordFailure),
};

onVendorEvent<{ cards?: BrazeContentCard[] }>('braze', 'contentCardsUpdated', ({ cards = [] }) => {
  sentCards = cards;
  heldCards.get().catch(recordFailure);
});
