import '#/platform/randomValues';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { ConfigureApp, startApp } from '#/features/App/ConfigureApp';
import { warmUpPaymentSdk } from '#/platform/paymentSdk';
import { settings } from '#/utils/settings';

warmUpPaymentSdk({ merchantId: settings.juspayMerchantId, environment: settings.juspaySdkEnvironment });
// An error that the app only logs is no crash.
Object.assign(console, { reportErrorsAsExceptions: false });
startApp();
// Expo's native shell starts "main", the airline's own one "velora".
registerRootComponent(ConfigureApp);
AppRegistry.registerComponent('velora', () => ConfigureApp);
