/** A screen's code loads when it is opened; here that means `require`. */
export default ({ template }: any) => ({
  visitor: {
    CallExpression(path: any) {
      if (path.node.callee.type !== 'Import') return;
      path.replaceWith(template.expression('Promise.resolve().then(() => require(FILE))')({ FILE: path.node.arguments[0] }));
    },
  },
});
