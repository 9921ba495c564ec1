import { existsSync, globSync, readFileSync } from 'node:fs';
import { dirname, join, sep } from 'node:path';

/** They go through all widgets that the stand-in's pages hold. */
const TESTS = [
  'BaseApp/everywhere.test.tsx',
  'BaseApp/homePresses.test.tsx',
  'backend/data/product-page/widgetTypes.test.ts',
  'backend/features/home.test.ts',
  'src/screens/home/feed/spoiltWidgets.test.tsx',
  'src/screens/product/page/wholePage.test.tsx',
];

/** The modules that a table of widgets names, also by way of a list. */
function namedIn(file: string, name = /'((?:\.|@)\/[^']+)'/g): string[] {
  const named = [...readFileSync(file, 'utf8').matchAll(name)].map(([, path = '']) =>
    path.startsWith('@') ? join('src', path.slice(2)) : join(dirname(file), path),
  );
  const lists = named.map((path) => `${path}.ts`).filter((path) => existsSync(path));
  return [...named, ...lists.flatMap((list) => namedIn(list, /^export .* from '(\.\/[^']+)'/gm))];
}

/** Tests elsewhere that mind the widgets of these folders. */
export function testsOfWidgets(folders: readonly string[]): string[] {
  const widgets = globSync('src/**/widgets.ts').flatMap((table) => namedIn(table));
  const isInside = (path: string, folder: string) => `${path}${sep}`.startsWith(`${folder}${sep}`);
  return folders.some((folder) => widgets.some((widget) => isInside(widget, folder) || isInside(folder, widget)))
    ? TESTS
    : [];
}
