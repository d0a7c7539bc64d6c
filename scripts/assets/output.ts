/*
 * Writes an asset below `src/assets`, making its folders as needed and replacing a file of the
 * same name.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const ROOT = path.resolve(__dirname, '../..');

export function writeAsset(file: string, content: Buffer): void {
  const target = path.join(ROOT, 'src/assets', file);
  mkdirSync(path.dirname(target), { recursive: true });
  writeFileSync(target, content);
}
