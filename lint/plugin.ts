/*
 * Two lint rules, exported as one plugin. The first turns the linted file's path into one relative
 * to the working folder and has `importFault` judge each module name that the file imports or
 * re-exports. The second looks at JSX elements and reports a `contentContainerStyle` in which
 * `hasGap` finds a gap.
 */
import { relative, sep } from 'node:path';

import { importFault } from './house.ts';
import { hasGap, sheetsOf } from './listGap.ts';

/** The little of ESLint's plugin interface that is used here. */
interface Node {
  type: string;
  value?: unknown;
  source?: Node | null;
  /** Of an element and of an attribute. */
  name?: Node | string;
  attributes?: readonly Node[];
}
interface Context {
  cwd: string;
  filename: string;
  sourceCode: { getText(node: Node): string };
  report(problem: { node: Node; message: string }): void;
}

/** Keeps the order of the folders that docs/architecture.md describes. */
const imports = {
  create(context: Context) {
    const file = relative(context.cwd, context.filename).split(sep).join('/');
    // `source` is null for an export without `from`, and has no string value in `import(name)`;
    // neither names a module to judge.
    const check = ({ source }: Node) => {
      if (typeof source?.value !== 'string') return;
      const message = importFault(file, source.value);
      if (message) context.report({ node: source, message });
    };
    return {
      ImportDeclaration: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
      ImportExpression: check,
    };
  },
};

const GAP = 'A gap makes a list mount all its rows. Give the rows a margin, or the list an ItemSeparatorComponent.';

/** Keeps long lists short in what they draw. */
const listGap = {
  create(context: Context) {
    // A spread such as `{...props}` has no name, so it gives '' and matches no wanted attribute.
    const textOf = (node?: Node | string) => (typeof node === 'object' ? context.sourceCode.getText(node) : '');
    return {
      JSXOpeningElement({ name, attributes = [] }: Node) {
        const find = (wanted: string) => attributes.find((attribute) => textOf(attribute.name) === wanted);
        const style = find('contentContainerStyle');
        // These tests come first because `sheetsOf` reads files from disk.
        if (!style || /Scroll|Slider/.test(textOf(name)) || find('horizontal')) return;
        if (hasGap(textOf(style), sheetsOf(context.filename))) context.report({ node: style, message: GAP });
      },
    };
  },
};

export default { meta: { name: 'house' }, rules: { imports, 'list-gap': listGap } };
