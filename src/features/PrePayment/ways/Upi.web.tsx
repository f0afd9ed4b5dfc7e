/*
 * Builds a UPI address from a provider, a name and a handle, or from an address typed whole, and
 * asks for the money there. Unlike a form with a separate button for verifying, the press itself
 * runs the check and returns a start function only for a valid address. Provider, texts and handle
 * share one entries object, from which the address is derived on each render.
 */
import { useState } from 'react';
import { clientConfig } from '#/clientConfig';
import { ValuePicker } from '#/components/ValuePicker';
import { Entry } from '../entries/Entry';
import { EntryInput } from '../entries/EntryInput';
import { payThroughBank } from '../gateway/payThroughBank';
import { addressNotVerified } from '../model/rules/messages';
import { chooseProvider, handlesOf, noUpiEntries, upiAddress } from '../model/rules/upiAddress';
import type { OpenOrder } from '../model/types';
import { useWayOfPaying } from '../wayOfPaying';
import { PictureChoices } from './PictureChoices';
import { useAddressCheck } from './useAddressCheck';

const providers = clientConfig.upiProviders.map(({ id, label, icon }) => ({ id, text: label, picture: icon }));

/** The traveller's UPI app asks whether to pay; here it only needs their address. */
export function Upi() {
  const [entries, setEntries] = useState(noUpiEntries);
  const address = upiAddress(entries);
  const { check, isValid } = useAddressCheck(address);
  const handles = handlesOf(entries.provider);

  // The check has three outcomes: true goes on to pay, false returns the message about the
  // address, and undefined, when no answer came, returns nothing, since the check has already
  // reported the error itself.
  const press = async () => {
    const verdict = await check();
    if (!verdict) return verdict === false ? addressNotVerified : undefined;
    const choice = { payment_method_type: 'UPI', payment_method: 'UPI', txn_type: 'UPI_COLLECT' } as const;
    // The address is the one of the render that made this press, and so the very one that was
    // checked, even if the entries change meanwhile.
    return { start: (order: OpenOrder) => payThroughBank(order, { ...choice, upi_vpa: address }) };
  };
  // As long as the entries make no address there is nothing to check, and no press.
  useWayOfPaying('upi', address ? press : undefined);

  const message = {
    true: { text: 'Verified.', isError: false },
    false: { text: 'Failed to verify VPA.', isError: true },
  };
  // A provider with handles needs just the name, as the handle is picked beside it; without
  // handles the same input edits the full address, which is kept in an entry of its own.
  const field = handles.length > 0 ? 'name' : 'ownAddress';
  return (
    <>
      <PictureChoices
        label="Select UPI App"
        choices={providers}
        chosen={entries.provider}
        onChoose={(provider) => setEntries(chooseProvider(entries, provider))}
        testID="upi-provider"
      />
      <Entry title="Enter your UPI ID" message={isValid === undefined ? undefined : message[`${isValid}`]}>
        <EntryInput
          value={entries[field]}
          onChangeText={(text) => setEntries({ ...entries, [field]: text })}
          aria-label="UPI ID"
          keyboardType="email-address"
          testID="upi-id"
        />
        {handles.length > 0 && (
          <ValuePicker
            label="UPI handle"
            isOnLine
            selectedValue={entries.handle}
            options={handles.map((handle) => ({ label: handle, value: handle }))}
            onChange={(handle) => setEntries({ ...entries, handle })}
          />
        )}
      </Entry>
    </>
  );
}
