/** A Babel plugin for Jest, which can't run `import()`. As on a phone, the module runs at once and comes as a promise. */
module.exports = ({ template }) => {
  const required = (source) => template.expression.ast`new Promise((resolve) => resolve(require(${source})))`;
  return {
    visitor: {
      ImportExpression: (path) => void path.replaceWith(required(path.node.source)),
      Import: ({ parentPath }) => void parentPath.replaceWith(required(parentPath.node.arguments[0])),
    },
  };
};
