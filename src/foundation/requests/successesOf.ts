/** The answers of the requests that succeeded, in their order. When all of them fail, so does this. */
export async function successesOf<Answer>(requests: Promise<Answer>[]): Promise<Answer[]> {
  const results = await Promise.allSettled(requests);
  const answers = results.flatMap((result) => (result.status === 'fulfilled' ? [result.value] : []));
  const [failure] = results.flatMap((result) => (result.status === 'rejected' ? [result.reason] : []));
  if (answers.length === 0 && failure) throw failure;
  return answers;
}
