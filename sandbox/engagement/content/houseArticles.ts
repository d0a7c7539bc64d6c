/*
 * Holds the drafts of six articles as plain data, with links and pictures worked out from the
 * addresses passed in. A draft keeps its eyebrow, title, standfirst and picture key as fields of
 * their own, while `body` is an ordered list of blocks made by the shared story helpers. The
 * helpers from `mediaParts` take picture keys or product ids and already know the addresses,
 * whereas the free-standing ones, such as `callToAction` and `banner`, must be handed finished
 * links. Other sections refer to a draft by its tag.
 */
import { samples } from '@/sandbox/catalogue/samples';
import type { Addresses } from '@/sandbox/engagement/addresses';
import { heading, paragraph } from '@/sandbox/engagement/blocks';
import {
  banner,
  callToAction,
  contactRow,
  mediaParts,
  pickedFrom,
  quotation,
  stackedButtons,
  titleWithLink,
} from '@/sandbox/engagement/storyParts';
import type { Draft } from './articles';

/** Stories about the house, its labels and its makers. */
export function houseArticles(at: Addresses): Draft[] {
  // Bound to these addresses once, so the bodies below can name a picture by its key, as in
  // `parts.captioned('closeup-blazer', …)`, without building an address. Drafts made for another
  // origin need their own call, because the links inside the blocks are fixed when the blocks are
  // made.
  const parts = mediaParts(at);
  // Taken off its object and called bare, so `categoryLink` must not depend on `this`. It expects
  // a category id: `shop('gifts')` links to a category, while a single product needs
  // `at.productLink` and other screens need `at.page`.
  const shop = at.categoryLink;
  // Tags are looked up as plain strings elsewhere: `the-mill`, for one, is named by the feed, the
  // magazine and the listing stories, so renaming it here means renaming it there. Product rows
  // are given five ids and product grids four, either fixed samples or a request to `pickedFrom`
  // for that many. The small tuples are read by position: in a `linkRow` the picture key comes
  // first and the link last, and swapping two strings would still satisfy the compiler.
  return [
    {
      tag: 'the-mill',
      eyebrow: 'Makers',
      title: 'The Mill at the End of the Loch',
      standfirst: 'Our tweed has come from the same six looms for forty years. We went north to hear them.',
      picture: 'highlands-mill',
      body: [
        paragraph(
          'The road gives out a mile before the mill does. The water that turns the wheel also washes the wool, and the weavers say it is the reason their cloth feels as it does.',
        ),
        quotation(
          'There are eleven colors in that brown. You can see them all from the door.',
          'Morag Innes, weaver',
        ),
        parts.captioned('closeup-blazer', 'Dyed in the fleece, then blended before it is spun.'),
        titleWithLink('From the loom', ['View all', shop('men-blazers')]),
        parts.productRow(pickedFrom('men-blazers', 5)),
      ],
    },
    {
      tag: 'flagship',
      eyebrow: 'Places',
      title: 'The House on the Corner',
      standfirst: 'Five floors, one staircase, and a tailor who remembers your father’s measurements.',
      picture: 'townhouse-flagship',
      body: [
        paragraph(
          'It was built as a family home, and we have tried not to let it find out otherwise. Shirts are in the library, evening clothes in the music room, and there is always a fire lit from October.',
        ),
        heading('While you are here'),
        parts.linkRow([
          'closeup-shirt',
          'Second floor',
          'Have your initials sewn',
          at.productLink(samples.monogram.id),
        ]),
        parts.linkRow(['dining-club', 'Garden level', 'Stay for dinner', at.page('core/club-room')]),
        parts.linkRow(['gifts', 'By the door', 'Find a present', shop('gifts')]),
        stackedButtons(
          ['Book an appointment', at.page('Stores-Details?StoreID=1001')],
          ['Chat with a stylist', at.page('chat')],
        ),
      ],
    },
    {
      tag: 'tamsel',
      eyebrow: 'Tamsel',
      title: 'Borrowed, and Never Returned',
      standfirst:
        'Our younger label began with the things that kept disappearing from other people’s closets.',
      picture: 'flatlay-shirt-weekend',
      body: [
        paragraph(
          'An oxford shirt one size too large. A college sweatshirt from a college nobody went to. Tamsel makes them all on purpose, and a little better than the originals.',
        ),
        parts.pair(
          ['alcove-women-cardigan', 'Women', shop('women-shop-all')],
          ['alcove-shirt', 'Men', shop('men-shop-all')],
        ),
        parts.productGrid([
          samples.salePartial.id,
          samples.saleRangeFull.id,
          samples.monogram.id,
          samples.polo.id,
        ]),
      ],
    },
    {
      tag: 'collection',
      eyebrow: 'Davrin Olvesk Collection',
      title: 'An Evening in Burgundy',
      standfirst: 'One gown, ninety hours, and a color mixed to look its best by candlelight.',
      picture: 'alcove-women-gown',
      body: [
        paragraph(
          'It starts on the stand, with plain muslin and a mouthful of pins. Only when the shape is right does anyone unroll the silk, which is cut on the bias and left to hang for three days before it is hemmed.',
        ),
        parts.filmWithWords(
          { eyebrow: 'The film', title: 'The Rest of the Season' },
          { containerStyle: { marginBottom: 28 } },
        ),
        callToAction(['Shop dresses', shop('women-dresses')]),
      ],
    },
    {
      tag: 'hand-me-downs',
      eyebrow: 'Children',
      title: 'Made to Be Handed Down',
      standfirst: 'There are three lines on the name label, because we expect it to have three owners.',
      picture: 'kids-rail',
      body: [
        paragraph(
          'Knees are doubled, hems are deep enough to let down twice, and the buttons are sewn on as if someone were going to swing from them. Someone usually is.',
        ),
        parts.productGrid(pickedFrom('kids', 4)),
        callToAction(['Shop children', shop('kids-new-arrivals')]),
      ],
    },
    {
      tag: 'repairs',
      eyebrow: 'From the Workshop',
      title: 'Bring It Back to Us',
      standfirst:
        'A turned collar, a new sole, an elbow darned so that it shows. Nothing we make is finished with.',
      picture: 'loafers-workshop',
      body: [
        paragraph(
          'Four people work in the room above the stockroom, and between them they mend some six thousand things a year. The oldest so far was a blazer with a ferry ticket from 1974 in its pocket.',
        ),
        banner('The Archive', 'Past seasons, ready for their next one.', [
          'Browse the archive',
          shop('archive'),
        ]),
        paragraph('Tell us what has worn through, and we will tell you how long it will take.'),
        contactRow('A repair'),
      ],
    },
  ];
}
