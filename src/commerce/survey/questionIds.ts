// Every survey is built from one template.

/** Holds the member's e-mail address, by which their response is found. */
export const alchemerHiddenQuestionId = '2';
export const alchemerQuestionId = '3';
/** Holds the member's customer number. */
export const alchemerHiddenSfccId = '4';
