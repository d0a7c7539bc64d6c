/*
 * Builds the card that stands for an article, in one of five forms. The tag finds the article,
 * whose words and picture fill the chosen form. The card holds the action that opens a story but
 * not the story itself, which `articleMessage` adds when it is given a card as its `content`.
 */
import { addressesAt } from '@/sandbox/engagement/addresses';
import { button, cover, GUTTER, image, OPENS_STORY, text } from '@/sandbox/engagement/blocks';
import { mediaParts } from '@/sandbox/engagement/storyParts';
import { type Article, articlesAt } from './articles';

/**
 * These names are the keys of `cards` below, so a new kind needs an entry there too.
 */
export type CardKind = 'cover' | 'teaser' | 'picture' | 'film' | 'filmTeaser';

/** Low enough for the words at its foot to be in sight on the smallest phones. */
const COVER_RATIO = 0.75;

/** In the feed and the magazine a message's content is itself a block. Each of these stands for an article. */
export function articleCard(origin: string, kind: CardKind, tag: string, floor?: number) {
  const at = addressesAt(origin);
  const parts = mediaParts(at);
  // An unknown tag throws here, before any card is built.
  const article: Article = articlesAt(origin)(tag);
  const { eyebrow, title, standfirst, picture } = article;
  // Only `cover` and `film` use this caption, so `floor` changes nothing in the other kinds. Left
  // undefined, it lets `overlay` apply its own default, which is 28 because `isSmall` is not set.
  const caption = { eyebrow, title, floor };
  const boxed = { ...GUTTER, paddingTop: 24, paddingBottom: 28 };
  const words = {
    ...text(title, 'title', {}, { marginVertical: 14 }),
    subtitle: { ...text(standfirst, 'small'), containerStyle: { marginTop: 6 } },
  };

  // All five are built on every call and one is picked at the end, so an error in building one
  // kind would stop the others as well.
  const cards = {
    cover: { private_type: 'Card', private_blocks: [cover(at.coverPicture(picture), COVER_RATIO, caption)] },
    film: {
      private_type: 'Card',
      private_blocks: [parts.filmWithWords(caption, { source: { src: at.film, ratio: COVER_RATIO } })],
    },
    teaser: {
      private_type: 'Card',
      containerStyle: boxed,
      private_blocks: [
        image(at.picture(picture, 'wide'), 1.6),
        text(eyebrow, 'eyebrow', {}, { marginTop: 14, marginBottom: -10 }),
        words,
      ],
    },
    picture: {
      private_type: 'ImageCard',
      containerStyle: boxed,
      contents: {
        Image: image(at.picture(picture, 'square'), 1),
        Text: words,
        CTA: button('Read the story', OPENS_STORY, true),
      },
    },
    filmTeaser: {
      private_type: 'VideoCard',
      containerStyle: boxed,
      contents: {
        Video: parts.film({ autoPlay: true }),
        Text: words,
        CTA: button('Watch and read', OPENS_STORY, true),
      },
    },
  };
  return { ...cards[kind], actions: OPENS_STORY };
}
