/*
 * Chooses the dialog by what the store holds: the form while there are no invoices, the list as
 * soon as some arrive. Both share one close function.
 */
import { useDispatch, useSelector } from 'react-redux';
import { Loader } from '#/shared/Loader';
import { selectHomeExtras, setGSTEmailByPNR, setGSTInvoiceByPNR } from '../home/state';
import { GSTAlert } from './GSTAlert';
import { GSTDetailsAlert } from './GSTDetailsAlert';

/** Finds the GST invoices of a booking, sends and downloads them. Each opening starts anew. */
export function GstInvoices({ close }: { close: () => void }) {
  const dispatch = useDispatch();
  const { gstinvoicebypnr, loading } = useSelector(selectHomeExtras);
  const { PNRGSTDetailsList: invoices = [] } = gstinvoicebypnr;

  // Clears the stored answer and the e-mail status before closing, or the next opening would begin
  // with the old list.
  const forget = () => {
    dispatch(setGSTInvoiceByPNR());
    dispatch(setGSTEmailByPNR(''));
    close();
  };
  return (
    <>
      {invoices.length > 0 ? <GSTDetailsAlert invoices={invoices} close={forget} /> : <GSTAlert close={forget} />}
      <Loader visible={loading.gstInvoice} title="Fetching GST Invoice" />
    </>
  );
}
