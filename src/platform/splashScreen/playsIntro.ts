/** Whether the first tab opens under the brand's intro. On a phone it always does. */
export const playsIntro: boolean = true;
