/** Shows in the terminal of `npm start`, where React's own report of an error lacks the message. */
export function tellDeveloper(message: string): void {
  if (__DEV__) console.warn(message);
}
