const ZIP_LENGTH = 5;

export const isPostalCodeField = (fieldName: string | undefined): boolean =>
  fieldName === 'postalCode' || fieldName === 'zipCode';

/** Keeps one hyphen, after the fifth character of a longer code. */
export function formatPostalCode(text: string): string {
  if (text.length <= ZIP_LENGTH) return text;
  const code = text.replaceAll('-', '');
  return `${code.slice(0, ZIP_LENGTH)}-${code.slice(ZIP_LENGTH)}`;
}
