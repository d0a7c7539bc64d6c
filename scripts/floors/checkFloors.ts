/*
 * Reads the TypeScript files under three root folders, turns their imports into a common shape and
 * hands them to the rules. Breaches are printed together, and exit code 1 then fails the command.
 * Paths are relative, so it must start in the project's root.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { parseSync } from 'oxc-parser';
import { findBasketBreaches, findBreaches, type Import } from './findBreaches';

/**
 * Finds single-quoted `require` and `import()` calls in the text; `typeof import('x')` is only a
 * type and is passed over.
 */
const LOADED_BY_CALL = /\b(?:require|(?<!typeof )import)\(\s*'([^']+)'/g;

function readImports(file: string, code: string): Import[] {
  const { staticImports, staticExports } = parseSync(file, code).module;

  // A bare `import './x'` has no entries but still runs the module, so it counts as `*`; `import
  // type` leaves an empty list.
  const imports = staticImports.map(({ moduleRequest, entries }) => ({
    from: moduleRequest.value,
    values:
      entries.length === 0
        ? ['*']
        : entries.filter(({ isType }) => !isType).map(({ importName }) => importName.name ?? '*'),
  }));
  // Exports of the file's own names have no `moduleRequest` and drop out.
  const reExports = staticExports
    .flatMap(({ entries }) => entries)
    .flatMap(({ moduleRequest, isType, importName }) =>
      moduleRequest ? [{ from: moduleRequest.value, values: isType ? [] : [importName.name ?? '*'] }] : [],
    );
  const calls = [...code.matchAll(LOADED_BY_CALL)].map(([, from = '']) => ({ from, values: ['*'] }));
  return [...imports, ...reExports, ...calls];
}

const breaches = ['src', 'sandbox', 'testing']
  .flatMap((root) =>
    readdirSync(root, { recursive: true, encoding: 'utf8' }).map(
      (file) => `${root}/${file.replaceAll('\\', '/')}`,
    ),
  )
  .filter((file) => /\.tsx?$/.test(file))
  .flatMap((file) => {
    const code = readFileSync(file, 'utf8');
    return [...findBreaches(file, readImports(file, code)), ...findBasketBreaches(file, code)];
  });

if (breaches.length > 0) {
  console.error(`${breaches.join('\n')}\n\nThe floors are listed in scripts/floors/floors.ts.`);
  process.exit(1);
}
