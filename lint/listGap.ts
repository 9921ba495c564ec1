import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** As a field, not as another field's value. */
const GAP = String.raw`[{,]\s*(?:gap|rowGap)\s*[:,}]`;

/** Whether a style has a gap: written out, or under its name in one of the style sheets. */
export function hasGap(style: string, sheets: readonly string[]): boolean {
  if (new RegExp(GAP).test(style)) return true;
  const names = [...style.matchAll(/\bstyles\.(\w+)/g)].map(([, name]) => name);
  return names.some((name) => sheets.some((sheet) => new RegExp(`\\b${name}: (?={)[^}]*${GAP}`).test(sheet)));
}

/** A file and the style sheets beside it that it imports. */
export function sheetsOf(path: string): string[] {
  const file = readFileSync(path, 'utf8');
  const imported = [...file.matchAll(/from '(\.\/[\w./-]+\.styles)'/g)].map(([, name]) =>
    readFileSync(join(dirname(path), `${name}.ts`), 'utf8'),
  );
  return [file, ...imported];
}
