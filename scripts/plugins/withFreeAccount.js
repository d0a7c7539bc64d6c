const { withEntitlementsPlist } = require('expo/config-plugins');

/**
 * A free Apple account signs no app that receives push messages, which a development build has none of. Changes to a file run in
 * the reverse of the plugins' order, so this must be the first.
 */
module.exports = (config) =>
  withEntitlementsPlist(config, (mod) => {
    delete mod.modResults['aps-environment'];
    return mod;
  });
