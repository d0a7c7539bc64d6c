// Each call gives a new WeakMap, so strings and numbers cannot be keys.
module.exports = () => new WeakMap();
