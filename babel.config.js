/** Jest runs CommonJS without `import()`. */
const importByRequire = ({ template }) => ({
  visitor: {
    CallExpression(path) {
      if (!path.get('callee').isImport()) return;
      const module = path.node.arguments[0];
      // The `require` runs inside `then`, so a module that fails while loading rejects the
      // promise, as `import()` does, instead of throwing at the call.
      path.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${module}))`);
    },
  },
});

module.exports = (api) => {
  const isTest = api.env('test');
  return { presets: ['babel-preset-expo'], plugins: isTest ? [importByRequire] : [] };
};
