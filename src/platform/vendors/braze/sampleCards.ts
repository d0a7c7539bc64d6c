/*
 * Builds the sample content cards from short drafts. The drafts hold what differs between the
 * cards, and `sampleCards` turns that into the full shape at each call: a picture name becomes an
 * image address, and an age becomes a time. Each card starts neither clicked nor viewed.
 */
import { sandboxSettings } from '@/environments/sandbox';
import type { BrazeContentCard } from './types';

/**
 * In seconds, as `created` is.
 */
const HOUR = 3600;
const site = sandboxSettings.STOREFRONT_URL;

interface Draft extends Pick<BrazeContentCard, 'id' | 'title' | 'url'> {
  picture: string;
  /**
   * Counted back from the time of the call, so the samples never grow old: 3 gives a `created`
   * that is 10,800 seconds ago.
   */
  hoursAgo: number;
  /**
   * Goes before `body` in the one `cardDescription`, with ten hyphens between them.
   */
  preview: string;
  body: string;
  extras?: BrazeContentCard['extras'];
}

/**
 * Nothing sorts these later, so they must stand by rising `hoursAgo`, here 3, 50 and 220.
 */
const DRAFTS: Draft[] = [
  {
    id: 'welcome-offer',
    title: 'With Our Compliments',
    picture: 'flatlay-polo-weekend',
    hoursAgo: 3,
    preview: 'Ten percent off your next order, as a thank-you for joining us.',
    body: 'Use the code WELCOME10 for ten percent off your next order. We have copied it for you, so it is ready whenever you are.',
    url: `${site}/pindex/men-shop-all`,
    extras: { promo_code: 'WELCOME10', copy_to_clipboard: 'WELCOME10', route: '/pindex/men-shop-all' },
  },
  {
    id: 'new-knitwear',
    title: 'The New Knitwear Is In',
    picture: 'closeup-knit-cream',
    hoursAgo: 50,
    preview: 'Cables, lambswool and cashmere, fresh from the mill.',
    body: 'This season’s sweaters were spun and dyed beside the same loch as our very first. Members see them a week before anyone else.',
    url: `${site}/pindex/men-sweaters`,
    extras: { route: '/pindex/men-sweaters', buttonText: 'Shop Sweaters' },
  },
  {
    id: 'late-opening',
    title: 'Open Late on Thursdays',
    picture: 'townhouse-evening',
    hoursAgo: 220,
    preview: 'Our stores now keep their doors open until nine.',
    body: 'Come by after work for a fitting, a repair or simply a look around. No appointment is needed.',
  },
];

/** What the sandbox's marketers have sent, newest first. */
export const sampleCards = (): BrazeContentCard[] =>
  DRAFTS.map(({ picture, hoursAgo, preview, body, extras = {}, ...card }) => ({
    ...card,
    image: `${site}/images/editorial/square/${picture}`,
    cardDescription: `${preview}----------${body}`,
    created: Math.floor(Date.now() / 1000) - hoursAgo * HOUR,
    clicked: false,
    viewed: false,
    extras,
  }));
