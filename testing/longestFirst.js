const { default: Sequencer } = require('@jest/test-sequencer');

/** On a fresh clone Jest starts with the largest files, and the few lines of the longest runs would be left for the end. */
module.exports = class LongestFirst extends Sequencer {
  sort(tests) {
    const isLong = ({ path }) => /\/testing\/(faults|untidy)\//.test(path);
    const sorted = super.sort(tests);
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))];
  }
};
