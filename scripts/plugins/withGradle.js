const { withGradleProperties, withSettingsGradle } = require('expo/config-plugins');

/** The template's 2 GB run out in a release. */
const MEMORY = { type: 'property', key: 'org.gradle.jvmargs', value: '-Xmx4096m -XX:MaxMetaspaceSize=1024m' };

// React Native's own Gradle project has the same, in this version.
const RESOLVER = 'id("org.gradle.toolchains.foojay-resolver-convention").version("1.0.0")';

const withMemory = (config) =>
  withGradleProperties(config, (mod) => {
    mod.modResults = [...mod.modResults.filter((each) => each.key !== MEMORY.key), MEMORY];
    return mod;
  });

/** React Native compiles with Java 17, and Android Studio comes with a later one: so Gradle fetches what is missing. */
const withJava = (config) =>
  withSettingsGradle(config, (mod) => {
    if (!mod.modResults.contents.includes(RESOLVER))
      mod.modResults.contents = mod.modResults.contents.replace(/^plugins \{\n/m, `$&  ${RESOLVER}\n`);
    return mod;
  });

module.exports = (config) => withJava(withMemory(config));
