/*
 * Reads HTML in one pass over tokens, without building a tree. Text joins the open block or starts
 * one of the current kind, and a block tag, opening or closing, ends the open block.
 */
import { decodeHTMLEntities } from '@/foundation/utils/html';

interface TextRun {
  /** Where the run starts in the source, which tells it from all others. */
  at: number;
  text: string;
  isBold: boolean;
}

export interface TextBlock {
  kind: 'paragraph' | 'heading' | 'listItem';
  runs: [TextRun, ...TextRun[]];
}

const UNSEEN = /<(script|style)\b[\s\S]*?<\/\1>|<!--[\s\S]*?-->/gi;
/**
 * The last alternative takes a "<" that begins no tag, so "1 < 2" yields "1 ", "<" and " 2" and
 * loses nothing.
 */
const TOKEN = /<(\/?)([a-z][a-z\d]*)[^>]*>|[^<]+|</gi;
const BLOCK_TAG = /^(p|div|ul|ol|li|tr|section|h[1-6])$/;

function blockKind(tag: string): TextBlock['kind'] {
  if (tag === 'li') return 'listItem';
  return /^h\d$/.test(tag) ? 'heading' : 'paragraph';
}

/** Reads paragraphs, headings, list items, line breaks and bold type. Other tags leave only their text. */
export function parseHtml(html: string): TextBlock[] {
  const blocks: TextBlock[] = [];
  let open: TextBlock | undefined;
  let kind: TextBlock['kind'] = 'paragraph';
  let isBold = false;

  // Blank text and breaks cannot open a block, so white space between tags leaves no empty ones.
  function append(at: number, text: string) {
    if (open) {
      const startsLine = open.runs.at(-1)?.text === '\n' && text !== '\n';
      open.runs.push({ at, text: startsLine ? text.trimStart() : text, isBold });
    } else if (text.trim()) {
      open = { kind, runs: [{ at, text: text.trimStart(), isBold }] };
      blocks.push(open);
    }
  }

  for (const { 0: token, 1: slash, 2: name, index } of html.replace(UNSEEN, '').matchAll(TOKEN)) {
    const tag = name?.toLowerCase();
    // White space is collapsed before entities are decoded, as \s would also match a decoded
    // non-breaking space and flatten it.
    if (!tag) append(index, decodeHTMLEntities(token.replace(/\s+/g, ' ')));
    else if (tag === 'br') append(index, '\n');
    else if (tag === 'b' || tag === 'strong') isBold = !slash;
    else if (BLOCK_TAG.test(tag)) {
      open = undefined;
      kind = slash ? 'paragraph' : blockKind(tag);
    }
  }
  return blocks;
}
