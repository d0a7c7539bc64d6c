/** Left as it is: what a page says is searched for and copied, and a browser balances headings by itself (`BalancedText`). */
export const joinLastWords = (text: string): string => text;
