const { withAndroidManifest } = require('expo/config-plugins');

/** Where a phone's own language runs from right to left, Android would turn the pages round, and "DEL → BOM" with them. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    for (const application of android.modResults.manifest.application) {
      application.$['android:supportsRtl'] = 'false';
    }
    return android;
  });
