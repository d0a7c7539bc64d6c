/*
 * Tests the editorial blocks mostly through the real renderer, so that registry, context, links
 * and layout work together as in a story. Blocks are given as plain records, drawn inside the
 * app's test wrapper, and judged by what is on screen, which action was handed over, what was
 * pushed to the navigator and what was reported to analytics. A few pure helpers for grid cells,
 * video sources and visibility are called directly with numbers or strings at their limits.
 */
import { act, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { sandboxSettings } from '@/environments/sandbox';
import { renderBlocks } from '@/features/engagement/renderer/Block';
import { registerBlocks } from '@/features/engagement/renderer/EngagementBlockRegistry';
import { EngagementComp } from '@/features/engagement/renderer/EngagementComp';
import { EngagementProvider } from '@/features/engagement/renderer/EngagementProvider';
import { isInSight } from '@/features/engagement/renderer/useSight';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { palette } from '@/foundation/theme/palette';
import { doNothing } from '@/foundation/utils/noop';
import { tellDeveloper } from '@/platform/failures/tellDeveloper';
import { Image } from '@/platform/image/Image';
import { samples } from '@/sandbox/catalogue/samples';
import { addressesAt } from '@/sandbox/engagement/addresses';
import { pressButton } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';
import { gridCells } from './gridCells';
import { Picture } from './Picture';
import { videoSource } from './video/videoSource';

/**
 * Draws blocks in a provider with a French screen and `/feed` as the discover path; tests below
 * rely on both. The mock handler is returned beside the render result, so that a test can see
 * which links reached it.
 */
function draw(...blocks: InboxBlock[]) {
  const handleAction = jest.fn();
  const drawn = renderWithApp(
    <EngagementProvider handleAction={handleAction} discoverPath="/feed" language="fr">
      {renderBlocks(blocks)}
    </EngagementProvider>,
  );
  return { ...drawn, handleAction };
}

const source = { uri: 'https://example.com/a.jpg' };
/**
 * Builds a video source whose address is in `src`, the field the tests vary.
 */
const filmOf = (src: string) => ({ uri: '', src });
const film = filmOf('https://example.com/a.mp4');
/**
 * The ratio is a string on purpose, as content may hold it so; 2 means that the height is half the
 * width.
 */
const picture = { private_type: 'Image', source, useRatio: true, ratio: '2' };
/**
 * The values 'own' and 'card' differ only to show whose link was followed.
 */
const link = { type: 'deep-link', value: 'own' };
const cardLink = { type: 'deep-link', value: 'card' };
const story = { name: 'The story' };

describe('a button in a card', () => {
  // What a button adds to the link it hands over: its id and its position. `toEqual` treats an
  // undefined name like an absent one.
  const named = { name: undefined, id: 'cta', position: 0 };

  // Each row holds a label, the card's fields, the button's fields, the actions expected at the
  // handler and the number of stories pushed. Together they fix the precedence: a web article goes
  // first, `action: 'story'` beats the button's link, and that link beats the card's story. An
  // empty link does not fall back to the card's.
  it.each([
    ['its own link', { story }, { actions: link }, [{ ...link, ...named }], 0],
    ['the story', { story }, { actions: { type: null } }, [], 1],
    ['the story for an empty action', { story }, { actions: {} }, [], 1],
    ['the story before its link', { story }, { action: 'story', actions: link }, [], 1],
    [
      'the web article',
      { story: { html: { link: 'a' } } },
      { actions: link },
      [{ type: 'blog-url', value: 'a', position: 0 }],
      0,
    ],
    ['the card’s link', { actions: cardLink }, {}, [{ ...cardLink, ...named }], 0],
    ['nothing for an empty link', { actions: cardLink }, { actions: { ...link, value: '' } }, [], 0],
    ['nothing unasked', { story }, {}, [], 0],
  ])('opens %s', (_what, card, button, actions, stories) => {
    const { handleAction, navigator } = draw({
      private_type: 'Card',
      plainCard: true,
      ...card,
      private_blocks: [{ private_type: 'CTA', id: 'cta', text: 'Go', ...button }],
    });
    pressButton('Go');
    // Flattening takes the argument list off each call, so one call gives a list of one action,
    // and no call an empty list.
    expect(handleAction.mock.calls.flat()).toEqual(actions);
    expect(navigator.push).toHaveBeenCalledTimes(stories);
  });
});

it('opens the web article that is a card’s story', () => {
  const article = { html: { link: 'https://example.com/linen' } };
  const { handleAction, navigator } = draw({ private_type: 'Card', story: article, actions: {} });
  pressButton('Content card');
  // The whole list of calls is compared, so a second report of the same press would fail too.
  expect(handleAction.mock.calls).toEqual([[{ type: 'blog-url', value: article.html.link }]]);
  expect(navigator.push).not.toHaveBeenCalled();
});

/**
 * Throws while rendering, to show that one failing block does not take its neighbours down.
 */
function Broken(): never {
  throw new Error('No colour');
}

it('tells the developer of blocks that are unknown or cannot be drawn, and draws the others', () => {
  // React logs a render error through console.error, which is muted here and restored at the end.
  const reactReport = jest.spyOn(console, 'error').mockImplementation(doNothing);
  registerBlocks({ Broken: () => Broken });
  draw({ private_type: 'Txt' }, { private_type: 'Broken' }, { private_type: 'Text', text: 'Linen' });

  expect(screen.getByText('Linen')).toBeOnTheScreen();
  expect(tellDeveloper).toHaveBeenCalledWith('No editorial block has the type "Txt".');
  expect(tellDeveloper).toHaveBeenCalledWith('Error: No colour');
  reactReport.mockRestore();
});

it('reports a feed card’s press, and opens its story on its tab', () => {
  const { navigator } = draw({
    private_type: 'Card',
    id: '7',
    name: 'Linen',
    inbox: 'feed',
    story,
    actions: { type: null },
  });
  pressButton('Content card');
  // The path is the provider's discover path plus the card's id, and the story travels along as
  // `json`.
  expect(navigator.push).toHaveBeenCalledWith('/feed/7', {
    json: story,
    name: 'Linen',
    discoverPath: '/feed',
  });
  expect(adobeHits('Feed Click')).toMatchObject([{ data: { feedItemId: '7' } }]);
});

it('opens the link of a film that has no file to play, and leaves an embedded page its presses', async () => {
  const block = { private_type: 'VideoOverlay', link: 'own' };
  const textOverlay = { enabled: true, items: [{ private_type: 'Text', text: 'Read on' }] };
  // No file can be played from this source, so the press on the words has to reach the block's
  // link.
  const { handleAction } = draw({ ...block, textOverlay, source: filmOf('') });
  pressButton('Read on');
  expect(handleAction).toHaveBeenCalledWith(link);

  draw({ ...block, source: filmOf('youtube://1') });
  // Lets pending async updates settle first, so the missing button is judged on the final state.
  // `screen` now refers to this second drawing.
  await act(async () => {});
  expect(screen.queryByRole('button')).toBeNull();
});

it('shows a text in the screen’s language', () => {
  draw({ private_type: 'Text', text: 'Hello', localization: [{ language: 'fr', value: 'Bonjour' }] });
  expect(screen.getByText('Bonjour')).toBeOnTheScreen();
});

// White words need a dark ground to be readable before the picture arrives; dark words and words
// without a colour get none.
it.each([
  ['#fff', true],
  ['#041e3a', false],
  [undefined, false],
])('words in %s have a dark ground while their picture is missing: %s', (color, hasGround) => {
  const words = [{ private_type: 'Text', text: 'Navy', textStyle: { color } }];
  // The same words over two kinds of picture: one block's own image and a container's background.
  const blocks = [
    { ...picture, private_type: 'ImageWithOverlay', textOverlay: { enabled: true, items: words } },
    { private_type: 'Container', useBackground: true, backgroundImage: { source, uri: '' }, items: words },
  ];
  renderWithApp(<EngagementComp noScrollView json={{ private_blocks: blocks }} />);
  const grounds = screen
    .UNSAFE_getAllByType(Image)
    .map(({ props }) => StyleSheet.flatten(props.style).backgroundColor);
  // Exactly two images are expected, one for each block, and both must agree.
  expect(grounds).toEqual(Array(2).fill(hasGround ? palette.pictureGround : undefined));
});

it('reports a picture pressed in a quiz', () => {
  // The answer has no label of its own: 'Navy' comes from the overlay's text, and serves both to
  // find the button and as the reported selection.
  const answer = {
    ...picture,
    private_type: 'ImageWithOverlay',
    link: 'a',
    textOverlay: { enabled: true, items: [{ private_type: 'Text', text: 'Navy' }] },
  };
  renderWithApp(
    <EngagementComp
      noScrollView
      json={{ name: 'Color Quiz', private_blocks: [{ private_type: 'SideBySideImages', items: [answer] }] }}
    />,
  );
  pressButton('Navy');
  expect(adobeHits('Quiz Selection')).toMatchObject([
    { data: { pageName: 'Color Quiz', quizSelection: 'Navy' } },
  ]);
});

// Each row gives a block and the width its picture should get. Insets add up through nested boxes,
// 16 from the card and 8 from the container making 24, while a fixed width ignores them. In the
// carousel the gap of 10 is added to the slide and taken off again, which leaves half the screen.
it.each<[string, InboxBlock, number]>([
  ['its own insets', { ...picture, containerStyle: { paddingLeft: 16, marginRight: 8 } }, SCREEN_WIDTH - 24],
  ['a fixed width', { ...picture, fixedWidth: 120, containerStyle: { paddingLeft: 16 } }, 120],
  [
    'a container in a card',
    {
      private_type: 'Card',
      containerStyle: { paddingLeft: 16 },
      private_blocks: [{ private_type: 'Container', containerStyle: { paddingLeft: 8 }, items: [picture] }],
    },
    SCREEN_WIDTH - 24,
  ],
  [
    'an image card',
    { private_type: 'ImageCard', containerStyle: { marginLeft: 10 }, contents: { Image: picture } },
    SCREEN_WIDTH - 10,
  ],
  [
    'half a row',
    { private_type: 'SideBySideImages', items: [{ private_type: 'Text' }, picture] },
    SCREEN_WIDTH / 2,
  ],
  [
    'a slide without its gap',
    {
      private_type: 'CustomCarousel',
      options: { itemWidthPercent: 50, itemHorizontalPaddingPercent: 10 },
      items: [picture],
    },
    Math.round(SCREEN_WIDTH / 2),
  ],
])('sizes a picture by %s', (_what, block, width) => {
  draw(block);
  // The height is half the width because the shared picture has the ratio 2.
  expect(StyleSheet.flatten(screen.UNSAFE_getByType(Picture).props.style)).toMatchObject({
    width,
    height: width / 2,
  });
});

// The first row leaves the grid's alignment out, so the header's own 'center' stands; the second
// sets 'right', which must win.
it.each<[TextStyle['textAlign'], TextStyle['textAlign']]>([
  [undefined, 'center'],
  ['right', 'right'],
])('aligns a tile’s words as the grid says (%s), or else as their own style does', (textAlign, expected) => {
  const items = [{ source, ratio: 1, showText: true, header: { value: 'Linen' } }];
  draw({ private_type: 'ImageGrid', items, headerStyle: { textAlign: 'center' }, options: { textAlign } });
  expect(screen.getByText('Linen')).toHaveStyle({ textAlign: expected });
});

it('reads out a product that is named by a number', async () => {
  // Replaces the name in the sandbox's answers by a number, which must come out as a string in the
  // hint.
  sandbox().alterAnswers((product) => ({ ...Object(product), name: 1967 }));
  const baseUrl = addressesAt(sandboxSettings.STOREFRONT_URL).productService;
  draw({ private_type: 'GridWall', baseUrl, items: [{ productId: samples.polo.id }] });
  expect((await screen.findByRole('button')).props.accessibilityHint).toBe('1967');
});

it('gives a grid’s rounding to its last column', () => {
  const { cellStyle } = gridCells(355, { numColumns: 3, spaceBetweenHorizontal: 10 });
  // Two gaps leave 335 of 355 points. A third rounds to 112, so the last column gets 335 - 224 =
  // 111, and index 3 starts the next row at 112 again.
  expect([0, 1, 2, 3].map((index) => cellStyle(index).width)).toEqual([112, 112, 111, 112]);
});

// The message is the default one, the document's own, or none if `hideEmpty` is set. In the last
// row neither the nested text nor a message appears.
it.each([
  [{}, 'No content found.'],
  [{ empty: { message: 'All gone' } }, 'All gone'],
  [{ hideEmpty: true }, undefined],
  [
    {
      private_blocks: [{ private_type: 'Story', private_blocks: [{ private_type: 'Text', text: 'Hidden' }] }],
    },
    undefined,
  ],
])('says what an empty document asks it to (%#)', (json, words) => {
  renderWithApp(<EngagementComp noScrollView json={json} />);
  // The pattern matches any text that is not empty, and the query throws on two matches, so a
  // stray second text fails the test as well.
  expect(screen.queryByText(/./)?.props.children).toBe(words);
});

describe('video', () => {
  // The two embed schemes become page addresses, a space in a file's address is encoded, and a
  // `file:` address gives no source.
  it.each([
    ['youtube://abc', { kind: 'embed', uri: 'https://www.youtube.com/embed/abc' }],
    ['facebook://12', { kind: 'embed', uri: 'https://www.facebook.com/video/embed?video_id=12' }],
    ['https://example.com/a b.mp4', { kind: 'file', uri: 'https://example.com/a%20b.mp4' }],
    ['file:///a.mp4', undefined],
  ])('reads the source %s', (src, expected) => expect(videoSource(src)).toEqual(expected));

  // The offsets stand in pairs on either side of a limit. With a viewport of 700, a top at 609 or
  // -99 is in sight, and one at 610 or -100 is not.
  it.each([
    [390, false],
    [391, true],
    [1099, true],
    [1100, false],
  ])('300 high at 1000, is in view at offset %i: %s', (offset, expected) =>
    expect(isInSight(1000 - offset, 300, 700)).toBe(expected),
  );

  // Outside a carousel `autoPlay` decides. Inside one it is not enough: the slide has to be
  // active, and then plays even without it.
  it.each([
    [{ autoPlay: true }, false],
    [{}, true],
    [{ autoPlay: true, isCarouselItem: true }, true],
    [{ isCarouselItem: true, isActive: true }, false],
  ])('with %j is paused: %s', async (fields, paused) => {
    draw({ private_type: 'Video', source: film, ...fields });
    await act(async () => {});
    // Finds the player by its address; the lookup throws unless exactly one element has it.
    expect(screen.UNSAFE_getByProps({ source: 'https://example.com/a.mp4' }).props.paused).toBe(paused);
  });
});
