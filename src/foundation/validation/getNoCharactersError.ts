/** Names each character of `value` that the one-character pattern refuses. */
export function getNoCharactersError(
  allowedCharacter: RegExp,
  defaultMessage: string,
  value: string | null | undefined,
  label?: string,
): string {
  const refused = [...new Set(value ?? '')].filter((character) => !allowedCharacter.test(character));
  if (refused.length === 0) return defaultMessage;
  return `${label ? `${label} no` : 'No'} special characters : ${refused.join(', ')}`;
}
