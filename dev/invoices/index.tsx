/*
 * Leads the user from a search for GST invoices to the list of what was found. The store decides
 * the step: while its list is empty the search window shows, and once invoices arrive the details
 * window replaces it. A loader covers either one during a request.
 */
import { useDispatch, useSelector } from 'react-redux';
import { Loader } from '#/AppComponents/Loader';
import { setGSTEmailByPNR, setGSTInvoiceByPNR } from '#/containers/Home/model/actions';
import { selectGstInvoice, selectIsGstInvoiceLoading } from '#/containers/Home/model/selectors';
import { GSTAlert } from './GSTAlert';
import { GSTDetailsAlert } from './GSTDetailsAlert';

/** Finds the GST invoices of a booking, sends and downloads them. Each opening starts anew. */
export function GstInvoices({ close }: { close: () => void }) {
  const dispatch = useDispatch();
  const { PNRGSTDetailsList: invoices = [] } = useSelector(selectGstInvoice);
  const isLoading = useSelector(selectIsGstInvoiceLoading);

  // The result lives in the store and outlasts this component, so it is cleared before closing;
  // otherwise the next opening would start at the old list.
  const forget = () => {
    dispatch(setGSTInvoiceByPNR());
    dispatch(setGSTEmailByPNR(''));
    close();
  };
  return (
    <>
      {invoices.length > 0 ? <GSTDetailsAlert invoices={invoices} close={forget} /> : <GSTAlert close={forget} />}
      <Loader visible={isLoading} title="Fetching GST Invoice" />
    </>
  );
}
