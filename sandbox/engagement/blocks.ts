import { idOf } from './idOf';
import type { Block, Message } from './types';

// The house style of the editors' tool, as small functions that give blocks.

export const INK = '#041e3a';
export const WHITE = '#ffffff';
export const GUTTER = { paddingLeft: 20, paddingRight: 20 };

export const TYPE = {
  eyebrow: {
    fontFamily: 'Brand Mono Regular',
    fontSize: 10,
    lineHeight: 16,
    letterSpacing: 1.4,
    textTransform: 'uppercase',
  },
  headline: { fontFamily: 'Brand Display Regular', fontSize: 32, lineHeight: 38 },
  title: { fontFamily: 'Brand Display Regular', fontSize: 22, lineHeight: 28 },
  body: { fontFamily: 'Brand Text Regular', fontSize: 15, lineHeight: 24 },
  small: { fontFamily: 'Brand Text Regular', fontSize: 13, lineHeight: 19 },
};

export const text = (words: string, kind: keyof typeof TYPE, textStyle = {}, containerStyle = {}): Block => ({
  private_type: 'Text',
  text: words,
  textStyle: { ...TYPE[kind], color: INK, ...textStyle },
  containerStyle,
});

export const paragraph = (words: string) => text(words, 'body', {}, { ...GUTTER, marginBottom: 20 });

export const heading = (words: string) =>
  text(words, 'title', {}, { ...GUTTER, marginTop: 12, marginBottom: 12 });

/** `ratio` is width by height. */
export const image = (uri: string, ratio: number, fields = {}): Block => ({
  private_type: 'Image',
  source: { uri },
  useRatio: true,
  ratio,
  ...fields,
});

export interface Caption {
  eyebrow?: string;
  title: string;
  /** For a small picture. */
  isSmall?: boolean;
  /** What is kept clear below the words. */
  floor?: number;
}

/** White words at the foot of a picture or a video. */
export const overlay = ({ eyebrow, title, isSmall, floor = isSmall ? 14 : 28 }: Caption) => ({
  enabled: true,
  options: {
    verticalAlignment: 'bottom',
    horizontalAlignment: 'left',
    verticalDistanceFromEdge: floor,
    horizontalLeftDistanceFromEdge: isSmall ? 14 : 20,
    horizontalRightDistanceFromEdge: isSmall ? 14 : 20,
  },
  items: [
    ...(eyebrow ? [text(eyebrow, 'eyebrow', { color: WHITE }, { marginBottom: 4 })] : []),
    text(title, isSmall ? 'title' : 'headline', { color: WHITE }),
  ],
});

/** A picture with words on it: a story's opening, or its slide in a carousel. */
export const cover = (uri: string, ratio: number, caption: Caption, fields = {}): Block => ({
  ...image(uri, ratio, fields),
  private_type: 'ImageWithOverlay',
  textOverlay: overlay(caption),
});

export const deepLink = (value: string) => ({ type: 'deep-link', value });

export const OPENS_STORY = { type: 'story' };

export const button = (label: string, actions: object, isOutlined = false): Block => ({
  private_type: 'CTA',
  text: label,
  actions,
  textStyle: { ...TYPE.eyebrow, fontSize: 11, color: isOutlined ? INK : WHITE },
  buttonStyle: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: INK,
    backgroundColor: isOutlined ? WHITE : INK,
  },
});

export const story = (name: string, blocks: Block[]) => ({
  private_type: 'story',
  name,
  private_blocks: blocks,
});

/** A message's id follows from its inbox and title: `messageId('feed', 'The Camel Coat')`. */
const messageId = (inbox: string, title: string) => idOf(`${inbox}/${title}`);

export const message = (
  inbox: string,
  title: string,
  content: Message['content'],
  fields: Partial<Message> = {},
): Message => ({ id: messageId(inbox, title), inbox, title, content, ...fields });
