const { withGradleProperties } = require('expo/config-plugins');

/** The generated project grants Gradle less than the release build of so many packages takes. */
module.exports = (config) =>
  withGradleProperties(config, (mod) => {
    const setting = mod.modResults.find(({ key }) => key === 'org.gradle.jvmargs');
    if (!setting) throw new Error('Gradle’s memory was not found');
    setting.value = '-Xmx4g -XX:MaxMetaspaceSize=1g';
    return mod;
  });
