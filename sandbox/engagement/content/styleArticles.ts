/*
 * Writes six stories as plain data: each draft has its titles, the name of its picture, and a body
 * of blocks in reading order. Blocks of words and buttons come straight from the imported
 * functions, while those with pictures, films or products come from `mediaParts`, which is bound
 * to the addresses passed in. Products are chosen in two ways: fixed samples by id, and the first
 * few of a category through `pickedFrom`. The draft's own `picture` stays a bare name here,
 * whereas pictures in the body become addresses as the blocks are built.
 */
import { samples } from '@/sandbox/catalogue/samples';
import type { Addresses } from '@/sandbox/engagement/addresses';
import { heading, paragraph } from '@/sandbox/engagement/blocks';
import {
  banner,
  callToAction,
  countdown,
  divider,
  mediaParts,
  pickedFrom,
  quotation,
  titleWithLink,
  twoButtons,
} from '@/sandbox/engagement/storyParts';
import type { Draft } from './articles';
import { REGATTA_CAPSULE_IN_DAYS, releasedIn } from './calendar';

/** Stories about clothes. */
export function styleArticles(at: Addresses): Draft[] {
  // The helpers hold on to `at`, so the body names pictures without an address. They read their
  // tuples by position, and not all alike: `gallery` and `grid` take picture, header, words and
  // link, but `slides` prints the third entry as an eyebrow, which is why "No. 1" stands where a
  // sentence would in a gallery. `pair` has no words at all, so its link comes third. `note` reads
  // three entries and no link.
  const parts = mediaParts(at);
  // Taken off its object and called as a bare function, so `categoryLink` must work without
  // `this`. It gives the address alone: `callToAction`, `twoButtons` and `banner` wrap it in a
  // deep link themselves, while `titleWithLink` and the tiles pass it on as it is.
  const shop = at.categoryLink;
  // The material is matched before the count is applied, so this is the first linen dress of the
  // category, not its first dress on condition that it is linen. The match is exact, capital
  // letter included. With no such dress the list is empty, and the default keeps the id a string
  // instead of undefined.
  const [linenDress = ''] = pickedFrom('women-dresses', 1, 'Linen');
  // A call builds the whole list anew, and `releasedIn` runs during it, so the regatta countdown
  // is fixed when the stories are built, not when one is opened. The row under the cable story
  // joins two samples and up to three picked sweaters, five tiles at most, without comparing their
  // ids. The row of dresses asks for no material, so it can show the linen dress of the button
  // above it again. The film's `containerStyle` reaches the block because `film` spreads the
  // caller's fields last.
  return [
    {
      tag: 'polo-shirt',
      eyebrow: 'The Icons',
      title: 'The Shirt That Goes Anywhere',
      standfirst:
        'Two buttons, a ribbed collar and a longer tail. We have never found anything to take away.',
      picture: 'alcove-polo',
      body: [
        paragraph(
          'It was cut for the court, where a collar had to stand up to the sun and a hem had to stay tucked in through five sets. Then it went to lunch, and never really came back.',
        ),
        callToAction(['Shop the polo', at.productLink(samples.polo.id)]),
        paragraph(
          'Ours is knitted from long-staple cotton in an open piqué that lets the air through. The color is dyed to soften, so the shirt you have had for ten summers is the one you will reach for first.',
        ),
        parts.pair(
          ['flatlay-polo', 'For him', shop('men-polo-shirts')],
          ['kids-polo', 'For them', shop('kids-boys-shirts-polos')],
        ),
        titleWithLink('Wear it with', ['View all', shop('men-icons')]),
        parts.productGrid([
          samples.polo.id,
          samples.twoSizes.id,
          samples.saleRangePartial.id,
          samples.singleVariant.id,
        ]),
      ],
    },
    {
      tag: 'town-coat',
      eyebrow: 'Tailoring',
      title: 'A Coat for Thirty Winters',
      standfirst:
        'Camel hair is combed by hand each spring, and it takes a whole season’s yield to make one coat.',
      picture: 'alcove-coat',
      body: [
        paragraph(
          'The cloth is left its own color. We brush it until it ripples, cut it generously enough to go over a jacket, and set the sleeves by hand so that they follow the arm.',
        ),
        parts.captioned('closeup-coat', 'The lapel is rolled over canvas, never pressed flat.'),
        quotation('You do not break in a good coat. It gets to know you.', 'Ines Marlowe, head cutter'),
        paragraph(
          'Brush it after wearing, give it a broad hanger and a day’s rest, and bring it back to us when the lining goes. We will have kept the silk.',
        ),
        twoButtons(['The coat', at.productLink(samples.range.id)], ['All coats', shop('men-coats-jackets')]),
      ],
    },
    {
      tag: 'terrace-dress',
      eyebrow: 'Women',
      title: 'Linen, From Noon to Midnight',
      standfirst: 'One dress, packed at the top of the case, and three ways to wear it before you come home.',
      picture: 'alcove-women-dress',
      body: [
        paragraph(
          'Linen creases, and we would not have it otherwise. Washed twice before it is cut, ours arrives already soft, in the colors of roof tiles and evening water.',
        ),
        parts.gallery(
          [
            'coast-morning',
            'At the harbor',
            'Flat sandals, a canvas tote and hair still wet.',
            shop('women-handbags'),
          ],
          [
            'flatlay-women-cardigan',
            'After the sun drops',
            'A cable cardigan across the shoulders.',
            shop('women-sweaters'),
          ],
          ['dining-terrace', 'At dinner', 'Belted, with one good piece of gold.', shop('women-dresses')],
        ),
        callToAction(['Shop the dress', at.productLink(linenDress)]),
        titleWithLink('More dresses', ['View all', shop('women-dresses')]),
        parts.productRow(pickedFrom('women-dresses', 6)),
      ],
    },
    {
      tag: 'cable-knit',
      eyebrow: 'Knitwear',
      title: 'How to Read a Cable',
      standfirst: 'Every twist in a fisherman’s sweater once said something about the harbor it came from.',
      picture: 'closeup-sweater',
      body: [
        paragraph(
          'A rope stitch for a safe return, a diamond for a full net. Our knitters still work from charts drawn in pencil, and each panel takes most of a morning.',
        ),
        heading('Making it last'),
        parts.note([
          'closeup-knit-wash',
          'Wash rarely',
          'An hour in the open air does more good than a machine.',
        ]),
        parts.note(['flatlay-knit', 'Dry flat', 'Roll it in a towel, then pat it back into shape.']),
        parts.note([
          'sweaters-shelf',
          'Fold, never hang',
          'With cedar close by, from spring until the first frost.',
        ]),
        divider,
        parts.productRow([samples.sale.id, samples.promoted.id, ...pickedFrom('women-sweaters', 3)]),
      ],
    },
    {
      tag: 'regatta',
      eyebrow: 'The New Season',
      title: 'Regatta Week',
      standfirst: 'Seven days of early starts, salt on everything, and a blazer for the prize-giving.',
      picture: 'coast-regatta',
      body: [
        paragraph(
          'We took the new collection to the island in the week that the wooden boats come in. Nothing was pressed, and everything was worn twice.',
        ),
        parts.film({ autoPlay: true, containerStyle: { marginBottom: 28 } }),
        paragraph(
          'Navy and white do most of the work. The rest is a stripe, a brass button and a sweater for the sail home.',
        ),
        parts.slides(
          ['alcove-blazer', 'The blazer', 'No. 1', at.productLink(samples.saleRangePartial.id)],
          ['flatlay-shirt', 'The stripe', 'No. 2', shop('men-shirts')],
          ['alcove-sweater', 'The cable', 'No. 3', at.productLink(samples.sale.id)],
        ),
        countdown('The Regatta Capsule lands in', releasedIn(REGATTA_CAPSULE_IN_DAYS)),
        banner('Just in', 'The whole collection has come ashore.', [
          'Shop new arrivals',
          shop('men-new-arrivals'),
        ]),
      ],
    },
    {
      tag: 'lawn-tennis',
      eyebrow: 'Sport',
      title: 'In Praise of Tennis Whites',
      standfirst: 'The strictest dress code in sport turns out to be the easiest one to live with.',
      picture: 'court-lawn',
      body: [
        paragraph(
          'The groundsman cuts the grass to eight millimeters and chalks the lines before seven. By ten, the only color on court is the ball.',
        ),
        quotation(
          'Nobody ever lost a match because of what they wore. But you feel you might win one.',
          'Tomas Reyl, club champion',
        ),
        parts.grid(
          ['alcove-polo-white', 'The polo', 'Open piqué, longer at the back.', shop('men-polo-shirts')],
          ['sneakers', 'The sneaker', 'Plain leather on a gum sole.', shop('men-sneakers')],
          ['closeup-knit-cream', 'The sweater', 'For the change of ends.', shop('men-sweaters')],
          ['bags', 'The bag', 'Room for two rackets and lunch.', shop('men-bags')],
        ),
      ],
    },
  ];
}
