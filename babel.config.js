/** Node runs the tests as scripts, where what is loaded later has to be required. */
const requireLater = ({ template }) => {
  const later = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      Import: ({ parentPath }) => parentPath.replaceWith(later({ SOURCE: parentPath.node.arguments[0] })),
    },
  };
};

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [requireLater] } } };
};
