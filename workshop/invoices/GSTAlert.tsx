/*
 * Shows a form with two alternative fields and dispatches a lookup for the one that is filled. The
 * rules for typing and completeness come from gstInvoices, while the component holds the entry,
 * the error texts and the entry last asked about. The answer arrives through the store, not from
 * submit, so the form has to work out whether an answer still fits what is in its fields.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { TextInputWithLabel } from '#/components/TextInputWithLabel';
import { baseStyleGuide } from '#/utils/styleGuide';
import { fetchGSTInvoiceByPNR, selectHomeExtras } from '../home/state';
import {
  type InvoiceEntry,
  isInvoiceEntered,
  isNothingFound,
  isPnrEntered,
  lookupRequest,
  typeInvoiceEntry,
} from './gstInvoices';
import { InvoiceDialog } from './InvoiceDialog';

/**
 * Serves as the empty entry and as the empty set of errors, since both hold one string per field.
 */
const NOTHING: InvoiceEntry = { pnr: '', invoice: '' };
const PNR_ERROR = 'Please enter valid PNR';
const INVOICE_ERROR = 'Invalid Invoice Number';

/** Asks for a booking or an invoice. It stays until there are invoices to show. */
export function GSTAlert({ close }: { close: () => void }) {
  const dispatch = useDispatch();
  const { gstinvoicebypnr: answer } = useSelector(selectHomeExtras);
  const [entry, setEntry] = useState(NOTHING);
  const [errors, setErrors] = useState(NOTHING);
  /** The entry that the last answer belongs to. */
  const [asked, setAsked] = useState<InvoiceEntry>();

  // Makes the handler for one field. A refused keystroke gives back the same entry object, so the
  // field keeps its text. An accepted one gives a new object, which also takes away the "No
  // records found" message. An unfinished number shows its error while it is being typed: "123" as
  // an invoice is marked, an empty field is not.
  const type = (field: keyof InvoiceEntry) => (_: unknown, text: string) => {
    const next = typeInvoiceEntry(entry, field, text);
    setEntry(next);
    setErrors({
      pnr: next.pnr && !isPnrEntered(next) ? PNR_ERROR : '',
      invoice: next.invoice && !isInvoiceEntered(next) ? INVOICE_ERROR : '',
    });
  };
  const submit = () => {
    // One complete field is enough. With neither complete, both are marked and nothing is
    // dispatched.
    if (!isPnrEntered(entry) && !isInvoiceEntered(entry)) {
      setErrors({ pnr: PNR_ERROR, invoice: INVOICE_ERROR });
      return;
    }
    setErrors(NOTHING);
    // Keeps the object itself, not a copy, because the message below compares it with the current
    // entry by identity.
    setAsked(entry);
    dispatch(fetchGSTInvoiceByPNR(lookupRequest(entry)));
  };

  return (
    <InvoiceDialog maxWidth={550} close={close}>
      <Text style={styles.note}>Note: Invoices dated May 1, 2022 onwards are available on our website.</Text>
      <Text style={styles.prompt}>Enter your booking details to view GST invoice</Text>
      <View style={styles.fields}>
        <TextInputWithLabel
          label="Confirmation Number*"
          inputProps={{
            placeholder: 'PNR',
            maxLength: 6,
            value: entry.pnr,
            onInputChange: type('pnr'),
            onSubmitEditing: submit,
          }}
          errorMsg={errors.pnr}
          testID="gst-pnr-input-box"
        />
        <Text style={styles.or}>OR</Text>
        <TextInputWithLabel
          label="Invoice Number*"
          inputProps={{
            placeholder: 'INVOICE NUMBER',
            maxLength: 16,
            value: entry.invoice,
            onInputChange: type('invoice'),
            onSubmitEditing: submit,
          }}
          errorMsg={errors.invoice}
          testID="gst-invoice-input-box"
        />
      </View>
      <View style={styles.lastRow}>
        <Text role="status" style={styles.notFound}>
          {asked === entry && isNothingFound(answer) ? 'No records found, please try again' : ''}
        </Text>
        <CButton actionText="Submit" onPress={submit} customStyles={styles.submit} testID="gst-submit" />
      </View>
    </InvoiceDialog>
  );
}

const { error, primaryColor, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  note: { color: error, fontSize: smallFontSize },
  prompt: { fontSize: 15 },
  fields: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  or: {
    width: 30,
    borderRadius: 15,
    backgroundColor: baseStyleGuide.galleryApproxColor,
    fontSize: smallFontSize,
    lineHeight: 30,
    textAlign: 'center',
  },
  lastRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  notFound: { flex: 1, color: primaryColor, textAlign: 'center' },
  submit: { width: 120, backgroundColor: primaryColor },
});
