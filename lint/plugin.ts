import { relative, sep } from 'node:path';

import { importFault } from './house.ts';

/** The little of ESLint's plugin interface that is used here. */
interface Node {
  type: string;
  value?: unknown;
  source?: Node | null;
}
interface Context {
  cwd: string;
  filename: string;
  report(problem: { node: Node; message: string }): void;
}

/** Keeps the order of the folders that docs/architecture.md describes. */
const imports = {
  create(context: Context) {
    const file = relative(context.cwd, context.filename).split(sep).join('/');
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

export default { meta: { name: 'house' }, rules: { imports } };
