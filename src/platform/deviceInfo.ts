import { modelId } from 'expo-device';

/** From "iPhone10,3": the model's number, or NaN. */
export const getiPhoneVersion = () => Number.parseInt((modelId ?? '').slice('iPhone'.length), 10);
