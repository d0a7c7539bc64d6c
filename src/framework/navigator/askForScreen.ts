let latest = 0;

/** Counts a press that asks for another screen. The returned function tells whether a later one has come since. */
export function askForScreen(): () => boolean {
  const own = ++latest;
  return () => own !== latest;
}
