const { default: Sequencer } = require('@jest/test-sequencer');

/** On a fresh clone Jest starts with the largest files, and the fault run's few lines would be left for the end. */
module.exports = class LongestFirst extends Sequencer {
  sort(tests) {
    const isLong = ({ path }) => path.includes('/testing/faults/');
    const sorted = super.sort(tests);
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))];
  }
};
