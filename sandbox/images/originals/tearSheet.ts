/*
 * Writes a one-page PDF by hand, as a string, from the facts of a variant. The text is first
 * reduced to printable ASCII, so that one character is one byte. The stream length and the object
 * offsets are plain string lengths and rely on this.
 */
import { deburr } from 'es-toolkit/string/deburr';
import type { FoundVariant } from '@/sandbox/catalogue/catalogue';

/** A PDF string in the plain letters that every viewer's own Helvetica has. */
function pdfText(text: string): string {
  const plain = deburr(text)
    .replaceAll('’', "'")
    .replace(/[^ -~]/g, ' ');
  return `(${plain.replace(/[\\()]/g, '\\$&')})`;
}

function onePagePdf(title: string, lines: string[]): string {
  const content = [
    `BT /F 22 Tf 72 700 Td ${pdfText(title)} Tj /F 11 Tf 22 TL T*`,
    ...lines.map((line) => `${pdfText(line)} '`),
    'ET',
  ].join('\n');
  // References such as "2 0 R" are fixed text, while an object's number is its place in this list
  // plus one, so the order must stay.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 612 792] /Resources << /Font << /F 4 0 R >> >> /Contents 5 0 R >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
  ];

  let body = '%PDF-1.4\n';
  let index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [position, object] of objects.entries()) {
    // The offset is taken before the object is appended: the first is 9, the length of the header
    // line. PDF wants entries of exactly 20 bytes, hence the padding and the space before the line
    // break.
    index += `${String(body.length).padStart(10, '0')} 00000 n \n`;
    body += `${position + 1} 0 obj\n${object}\nendobj\n`;
  }
  return `${body}${index}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${body.length}\n%%EOF\n`;
}

/** The facts of a home product's variant, as a page to print. */
export function tearSheet({ product, variant }: FoundVariant): string {
  // The variant's own value wins over the product's; with neither, the empty list leaves the
  // dimensions out.
  const { c_dimensionData = '[]' } = { ...product.custom, ...variant.custom };
  const dimensions: { key: string; imperial: string }[] = JSON.parse(String(c_dimensionData));
  return onePagePdf(product.name, [
    `${product.brand}, style ${product.id}, item ${variant.id}`,
    '',
    `Material: ${product.material}`,
    ...product.attributes.map(({ id, name }) => `${name}: ${variant.values[id]}`),
    '',
    ...dimensions.map(({ key, imperial }) => `${key}: ${imperial}`),
    '',
    ...product.details,
  ]);
}
