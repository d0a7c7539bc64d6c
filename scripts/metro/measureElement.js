/**
 * A view's place in its parent, for `onLayout`. The browser's React Native also adds up the way from each view to
 * the page's corner, which no phone reports and nothing reads.
 */
exports.measure = (node, callback) => {
  setTimeout(() => {
    const { offsetParent, parentNode: parent } = node;
    if (!node.isConnected) return;
    const [left, top] =
      offsetParent === parent
        ? [parent.scrollLeft - parent.clientLeft, parent.scrollTop - parent.clientTop]
        : [parent.offsetLeft, parent.offsetTop];
    callback(node.offsetLeft - left, node.offsetTop - top, node.offsetWidth, node.offsetHeight);
  }, 0);
};
