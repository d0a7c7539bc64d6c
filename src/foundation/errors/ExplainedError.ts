/** A failure that says in the app's words what went wrong. The shopper is shown its message as it stands. */
export class ExplainedError extends Error {}
