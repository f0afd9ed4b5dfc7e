import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { endpoints } from '#/api/endpoints';
import { clientConfig } from '#/clientConfig';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import type { AppState } from '#/features/App/model/appState';
import { configureStore } from '#/features/App/store';
import { Loader } from '#/shared/Loader';
import { settings } from '#/utils/settings';
import { PaytmWallet } from '../oldGateways/PaytmWallet';
import { oldGatewaysSaga } from '../oldGateways/saga';
import {
  type Channel,
  initiatePaytmTxn,
  invokeJuspay,
  type JuspayPayment,
  oldGatewaysReducer,
  updatePaymentDetails,
} from '../oldGateways/state';
import { Sample, Samples } from '../Sample';
import { withApp } from '../withApp';

const store = configureStore();
store.inject('oldGateways', oldGatewaysReducer);
store.runSaga(oldGatewaysSaga);

const AMOUNT = 5430;
const [email, phone] = ['priya@example.com', '9876543210'];

function juspayPayment(): JuspayPayment {
  const { action, juspayMerchantId: merchantId, juspayMerchantKeyId: merchantKeyId, juspayClientId } = clientConfig;
  const orderDetails = {
    merchant_id: merchantId,
    timestamp: String(Date.now()),
    customer_id: phone,
    customer_phone: phone,
    return_url: endpoints.juspayReturnUrl,
    'metadata.MIGS:gateway_reference_id': 'ICICI_INR',
    currency: 'INR',
  };
  const payload = {
    action,
    merchantId,
    clientId: juspayClientId,
    amount: AMOUNT.toFixed(2),
    customerId: phone,
    customerEmail: email,
    customerMobile: phone,
    merchantKeyId,
    environment: settings.juspaySdkEnvironment,
    orderDetails: JSON.stringify(orderDetails),
  };
  return { payload, orderDetails };
}

function OldGateways() {
  const dispatch = useDispatch();
  const state = useSelector(({ oldGateways }: AppState) => oldGateways);
  const [paytmChannel, setPaytmChannel] = useState<Channel>();
  if (!state) return null;
  const { loading, paymentDetails, paymentId, paytm, nbOptions } = state;
  const startPaytm = (channel: Channel) => {
    setPaytmChannel(channel);
    dispatch(initiatePaytmTxn({ amount: AMOUNT, currencyCode: 'INR', channel }));
  };
  return (
    <Samples width={360}>
      <Sample title="Razorpay">
        <CButton
          actionText="Pay ₹ 5,430"
          onPress={() => dispatch(updatePaymentDetails({ amount: AMOUNT, email, contact: phone }))}
        />
        {paymentDetails && <Text>{`Order ${paymentDetails.id}${paymentId ? ' is paid' : ''}`}</Text>}
      </Sample>
      <Sample title="Paytm">
        <View style={styles.row}>
          <CButton actionText="Wallet" onPress={() => startPaytm('paytm_wallet')} />
          <CButton actionText="Net banking" onPress={() => startPaytm('netbanking')} />
        </View>
        {nbOptions.map(({ channelCode, channelName }) => (
          <View key={channelCode}>
            <Text>{channelName}</Text>
          </View>
        ))}
        {paytmChannel && nbOptions.length === 0 && <PaytmWallet key={paytm.common.orderId} paytm={paytm} />}
      </Sample>
      <Sample title="Juspay">
        <CButton actionText="Pay ₹ 5,430" onPress={() => dispatch(invokeJuspay(juspayPayment()))} />
      </Sample>
      <Loader visible={loading.payment || loading.redirecting} />
    </Samples>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12, marginBottom: 12 } });

/** Ways of paying from before. None of them books anything, so no page of the app leads here. */
export default withApp(store, OldGateways);
