import '#/platform/randomValues';
import { registerRootComponent } from 'expo';
import { ConfigureApp } from '#/containers/App/ConfigureApp';
import { warmUpPaymentSdk } from '#/platform/paymentSdk';
import { settings } from '#/utils/settings';

warmUpPaymentSdk({ merchantId: clientConfig.juspayMerchantId, environment: settings.juspaySdkEnvironment });
registerRootComponent(ConfigureApp);
