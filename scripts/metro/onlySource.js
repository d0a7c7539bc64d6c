/** Every picture here has one source. Choosing among several measures the page again at each drawing of each picture. */
module.exports = (sources) => (Array.isArray(sources) ? (sources[0] ?? null) : sources);
