import '#/platform/randomValues';
import { registerRootComponent } from 'expo';
import { ConfigureApp } from '#/containers/App/ConfigureApp';
import { warmUpPaymentSdk } from '#/platform/paymentSdk';
import { settings } from '#/utils/settings';

warmUpPaymentSdk({ merchantId: settings.juspayMerchantId, environment: settings.juspaySdkEnvironment });
registerRootComponent(ConfigureApp);
