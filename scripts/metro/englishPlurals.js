// Zero and fractions give `other`, as 2 does.
exports.en = (count) => (count === 1 ? 'one' : 'other');
