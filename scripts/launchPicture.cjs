const { copyFile, rm } = require('node:fs/promises');
const { join } = require('node:path');
const { AndroidConfig, withAndroidColors, withAndroidStyles, withDangerousMod } = require('expo/config-plugins');

const NAME = 'splashscreen_logo.png';
const DENSITIES = ['mdpi', 'hdpi', 'xhdpi', 'xxhdpi', 'xxxhdpi'];

/** Android has a placeholder for it, and scales one picture to every screen. */
const withLogo = (config) =>
  withDangerousMod(config, [
    'android',
    async (android) => {
      const { projectRoot, platformProjectRoot } = android.modRequest;
      const folder = (density) => join(platformProjectRoot, 'app/src/main/res', `drawable-${density}`);
      for (const density of DENSITIES) await rm(join(folder(density), NAME), { force: true });
      await copyFile(join(projectRoot, 'static/images/airline-logos/velora-white.png'), join(folder('hdpi'), NAME));
      return android;
    },
  ]);

/** Up to Android 11, the window shows the logo on the airline's red until the app is there. */
module.exports = (config) => {
  const withRed = withAndroidColors(withLogo(config), (android) => {
    const red = { $: { name: 'splashscreen_background' }, _: config.android.adaptiveIcon.backgroundColor };
    android.modResults = AndroidConfig.Colors.setColorItem(red, android.modResults);
    return android;
  });
  return withAndroidStyles(withRed, (android) => {
    android.modResults = AndroidConfig.Styles.assignStylesValue(android.modResults, {
      add: true,
      parent: { name: 'Theme.App.SplashScreen', parent: 'AppTheme' },
      name: 'android:windowBackground',
      value: '@drawable/ic_launcher_background', // the logo in the middle of its colour
    });
    return android;
  });
};
