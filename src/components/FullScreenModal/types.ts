/** "persist" always shows the title; "reveal" leaves its opacity to the owner, in a bar that floats over the content. */
export type TitleMode = 'persist' | 'reveal';
