/**
 * For what can begin anew before it has ended. Gives a function to call at each beginning, which in turn gives a test
 * of whether a later one has begun since.
 */
export function latestCounts(): () => () => boolean {
  let latest: object;
  return () => {
    const own = {};
    latest = own;
    return () => latest !== own;
  };
}
