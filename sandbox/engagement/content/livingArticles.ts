/*
 * Holds the drafts of eight articles about homes, meals and travel, as data shaped like the house
 * stories. Each body is a list of blocks in reading order, mixing text with product rows, pictures
 * and links. Fixed samples are used where the text calls for a particular kind of thing, such as a
 * lamp or a rug, and `pickedFrom` fills the remaining places from a category. Everything is
 * computed when the function is called, so the links belong to the addresses it was given.
 */
import { samples } from '@/sandbox/catalogue/samples';
import type { Addresses } from '@/sandbox/engagement/addresses';
import { heading, paragraph } from '@/sandbox/engagement/blocks';
import {
  callToAction,
  contactRow,
  mediaParts,
  pickedFrom,
  quotation,
  titleWithLink,
  twoButtons,
} from '@/sandbox/engagement/storyParts';
import type { Draft } from './articles';

/** Stories about rooms, tables and journeys. */
export function livingArticles(at: Addresses): Draft[] {
  // These helpers turn keys and ids into blocks using the addresses they were made with, which is
  // why `parts.gallery` can take bare picture keys such as `table-starter`. The imported helpers
  // know no addresses: `twoButtons` and `titleWithLink` need a label with a ready link, and
  // `contactRow` is given just its subject.
  const parts = mediaParts(at);
  // Called without its object, so it has to work without `this`. The argument is a category id
  // from the catalogue, not a picture key, although the two can look alike: `home-reading` below
  // is a picture and `home-furniture` a category.
  const shop = at.categoryLink;
  // Mixed product lists are sized by adding up their parts. The guest room passes two samples and
  // asks for three pillows, which makes five; the reading corner passes three samples and asks for
  // one, which makes four for its grid. Spread the result of `pickedFrom`, since it is a list and
  // would otherwise nest inside the ids. Tags must stay in step with the sections that name them:
  // `island-weekend` appears in the feed, the For You tab and the magazine, and `high-road` in the
  // magazine and among the listing inserts.
  return [
    {
      tag: 'reading-corner',
      eyebrow: 'Home',
      title: 'A Corner to Read In',
      standfirst: 'It takes a chair, a lamp and a place to put down a cup. The rest of the room can wait.',
      picture: 'home-reading',
      body: [
        paragraph(
          'Put the chair where the afternoon light falls, and turn it a little away from the door. The lamp belongs behind your shoulder, with the foot of its shade level with your eye.',
        ),
        parts.productGrid([
          samples.furniture.id,
          samples.lamp.id,
          samples.rug.id,
          ...pickedFrom('home-pillows', 1),
        ]),
        twoButtons(['Furniture', shop('home-furniture')], ['Lighting', shop('home-lighting')]),
      ],
    },
    {
      tag: 'guest-room',
      eyebrow: 'Bed & Bath',
      title: 'The Well-Made Bed',
      standfirst:
        'A housekeeper of thirty years on percale, hospital corners and the right number of pillows.',
      picture: 'bedding-guest',
      body: [
        paragraph(
          'Lay the top sheet face down, so that its border shows when you turn it back. Iron the part that will be seen, and let the rest be cool and a little rumpled.',
        ),
        quotation('Four pillows. Two to sleep on, and two to throw on the floor.', 'Adela Voss, housekeeper'),
        titleWithLink('For the guest room', ['View all', shop('home-bed-bath')]),
        parts.productRow([samples.sheeting.id, samples.towel.id, ...pickedFrom('home-pillows', 3)]),
      ],
    },
    {
      tag: 'lamplight',
      eyebrow: 'Decor',
      title: 'Never the Ceiling Light',
      standfirst: 'Three small pools of light will flatter a room, and everyone in it.',
      picture: 'lighting-evening',
      body: [
        paragraph(
          'Set them at different heights and in different corners. Choose warm bulbs, linen shades, and brass that has been left to darken by itself.',
        ),
        parts.productRow([...pickedFrom('home-lighting', 3), ...pickedFrom('home-vases', 2)]),
        callToAction(['Shop lighting', shop('home-lighting')]),
      ],
    },
    {
      tag: 'club-room',
      eyebrow: 'New York',
      title: 'Dinner at the Club Room',
      standfirst: 'Saddle leather, low lamps, and a menu that has changed twice in twelve years.',
      picture: 'dining-club',
      body: [
        paragraph(
          'Go down the stairs at the back of the shop and give up your coat. Regulars ask for the corner banquette and the roast chicken, in that order.',
        ),
        parts.gallery(
          ['table-starter', 'To begin', 'Tomatoes, basil and very good oil.'],
          ['table-supper', 'To follow', 'Roast chicken for two, carved at the table.'],
          ['table-tart', 'To finish', 'Apple tart, with cold cream in a jug.'],
        ),
        paragraph('Tables are released a month ahead, at ten in the morning.'),
        contactRow('A table at the Club Room'),
      ],
    },
    {
      tag: 'harbor-cafe',
      eyebrow: 'Nantucket',
      title: 'Breakfast at the Harbor Café',
      standfirst: 'The coffee is on at six, for the people who have already been out on the water.',
      picture: 'table-breakfast',
      body: [
        paragraph(
          'There are nine tables and no reservations. The blueberries come from up the road, the bread from next door, and the checked cloths from our own linen cupboard.',
        ),
        parts.captioned('coast-cafe', 'The view from table four.'),
        contactRow('The Harbor Café'),
      ],
    },
    {
      tag: 'apple-tart',
      eyebrow: 'From the Kitchen',
      title: 'The Only Tart You Need',
      standfirst: 'Our pastry cook gives up the recipe that guests have been asking for since we opened.',
      picture: 'table-tart',
      body: [
        heading('For six'),
        paragraph(
          'One sheet of all-butter pastry, five sharp apples, three spoons of sugar, a knob of butter and a little apricot jam.',
        ),
        paragraph(
          'Slice the apples as thinly as your patience allows and lay them in circles. Dot with butter, scatter the sugar, and bake at 400°F for forty minutes, until the edges catch. Brush with warm jam and eat at once.',
        ),
        callToAction(['A vase for the table', shop('home-vases')]),
      ],
    },
    {
      tag: 'island-weekend',
      eyebrow: 'Travel',
      title: 'Two Days, One Bag',
      standfirst: 'The ferry leaves at five on Friday. Here is all you need to take.',
      picture: 'coast-island',
      body: [
        paragraph(
          'Wear the heaviest things and pack the rest: two shirts, one sweater, trousers that do not mind a bicycle. Leave room for a jar of something on the way back.',
        ),
        parts.captioned(
          'flatlay-sweater-packing',
          'Everything goes with everything, which saves time in the morning.',
        ),
        parts.productRow([
          samples.fitSet.id,
          samples.sale.id,
          samples.twoSizes.id,
          ...pickedFrom('men-bags', 1),
          ...pickedFrom('men-sneakers', 1),
        ]),
      ],
    },
    {
      tag: 'high-road',
      eyebrow: 'Travel',
      title: 'Taking the High Road',
      standfirst: 'Four days by single-track road, with a flask, a map and all four seasons before lunch.',
      picture: 'highlands-road-north',
      body: [
        paragraph(
          'Start early and stop often. The best of it is between the places you meant to see: a stone bridge, a stag on the skyline, an inn where the soup is whatever it was yesterday, improved.',
        ),
        parts.pair(
          ['alcove-women-coat', 'Her coat', shop('women-coats-jackets')],
          ['closeup-sweater-north', 'His sweater', shop('men-sweaters')],
        ),
      ],
    },
  ];
}
