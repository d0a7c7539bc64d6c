import { memoize } from 'es-toolkit/function/memoize';
import { addressesAt } from '@/sandbox/engagement/addresses';
import { cover, GUTTER, message, OPENS_STORY, story, text } from '@/sandbox/engagement/blocks';
import type { Block, Message } from '@/sandbox/engagement/types';
import { houseArticles } from './houseArticles';
import { livingArticles } from './livingArticles';
import { pollArticles } from './pollArticles';
import { styleArticles } from './styleArticles';

export interface Draft {
  /** What links call it: "/core/town-coat". */
  tag: string;
  eyebrow: string;
  title: string;
  standfirst: string;
  /** The name of its opening picture. */
  picture: string;
  body: Block[];
}

export type Article = Draft & { story: ReturnType<typeof story> };

/** The written stories, by tag. Any desk may publish one, as often as it likes. */
export const articlesAt = memoize((origin: string) => {
  const at = addressesAt(origin);
  const finish = (draft: Draft): Article => ({
    ...draft,
    story: story(draft.title, [
      cover(at.coverPicture(draft.picture), 0.75, draft),
      text(draft.standfirst, 'title', { fontSize: 20 }, { ...GUTTER, marginTop: 28, marginBottom: 20 }),
      ...draft.body,
    ]),
  });
  const articles = [
    ...styleArticles(at),
    ...houseArticles(at),
    ...livingArticles(at),
    ...pollArticles(at),
  ].map(finish);

  return (tag: string): Article => {
    const article = articles.find((each) => each.tag === tag);
    if (!article) throw new Error(`No article is tagged "${tag}"`);
    return article;
  };
});

/** Publishes an article with its cover as the card. `content` adds to the card, or replaces its blocks. */
export function articleMessage(
  origin: string,
  tag: string,
  { inbox = 'qmmag', content, ...fields }: Partial<Message>,
): Message {
  const article = articlesAt(origin)(tag);
  const card = cover(addressesAt(origin).coverPicture(article.picture), 0.75, article);
  const place = [inbox, fields.tab, fields.category].filter(Boolean).join('/');
  return message(
    place,
    article.title,
    { private_blocks: [card], actions: OPENS_STORY, story: article.story, deeplinkTag: tag, ...content },
    { inbox, ...fields },
  );
}
