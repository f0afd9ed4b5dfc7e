/*
 * Lists invoices in a table, where the user ticks those to e-mail or download. The selection is
 * kept as invoice numbers, and the chosen invoices are worked out from it on each render for both
 * buttons. Downloads open one by one on timers, and those that fail to open come back as links.
 * E-mailing goes through the store, which supplies the status text shown beside the buttons.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Checkbox } from '#/components/Checkbox';
import { LinkText } from '#/components/Link';
import { Text } from '#/components/Text';
import { openWindow } from '#/platform/openWindow';
import type { GstInvoice } from '#/types/home';
import { dateUtils } from '#/utils/dateUtils';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useOnOpening } from '#/utils/useOnOpening';
import { fetchGSTEmailByPNR, selectHomeExtras } from '../home/state';
import { gstInvoiceAddress } from './address';
import { emailRequest } from './gstInvoices';
import { InvoiceDialog } from './InvoiceDialog';

/**
 * In milliseconds, as setTimeout takes it.
 */
const DOWNLOAD_GAP = 5000;

/**
 * Drives the header as well as the rows, so titles and values stay in line. The shares are flex
 * weights: they add up to 1.03, and only their proportions matter. Each title is also a React key
 * and has to be unique.
 */
const columns: readonly { title: string; share: number; show: (invoice: GstInvoice) => string }[] = [
  { title: 'PNR', share: 0.17, show: ({ PNRNo }) => PNRNo },
  { title: 'Sector', share: 0.17, show: (invoice) => `${invoice.DepartCityCode} - ${invoice.ArrivalCityCode}` },
  { title: 'InvoiceType', share: 0.19, show: ({ InvoiceTypeDesc }) => InvoiceTypeDesc },
  { title: 'Invoice Number', share: 0.3, show: ({ InvoiceNo }) => InvoiceNo },
  { title: 'Invoice Date', share: 0.2, show: ({ InvoiceDate }) => dateUtils.format(InvoiceDate, 'DD MMM YYYY') },
];

/** Opens one invoice after the other, and keeps those that the browser has blocked. */
function useDownloads() {
  const [blocked, setBlocked] = useState<readonly GstInvoice[]>([]);
  // Kept in a ref, since a change of timers needs no new render.
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  // Reads the ref when called, so it clears the timers of the latest download even if it was
  // handed out earlier. Clearing a timer that has already fired does nothing.
  const stop = () => timers.current.forEach(clearTimeout);
  useOnOpening(() => stop);

  const open = async (invoice: GstInvoice) => {
    // Openings can overlap, so a blocked invoice is added to the list as it is at that moment.
    // Using the blocked value of this render could lose one that was added meanwhile.
    if (!(await openWindow(gstInvoiceAddress(invoice)))) setBlocked((others) => [...others, invoice]);
  };
  // Starts anew: it drops the timers still waiting from an earlier download and empties the
  // blocked list. The first invoice opens directly within the press, because browsers tend to
  // block windows that don't come from a user's action. An empty list opens nothing.
  const download = ([first, ...others]: readonly GstInvoice[]) => {
    stop();
    setBlocked([]);
    if (first) open(first);
    // With three invoices, the second opens after 5000 ms and the third after 10000 ms.
    timers.current = others.map((invoice, index) => setTimeout(open, (index + 1) * DOWNLOAD_GAP, invoice));
  };
  return { blocked, download };
}

type Props = { invoices: readonly GstInvoice[]; close: () => void };

/** The invoices that were found, to be sent by e-mail or downloaded. */
export function GSTDetailsAlert({ invoices, close }: Props) {
  const dispatch = useDispatch();
  const { gstEmailbypnr: status } = useSelector(selectHomeExtras);
  const { blocked, download } = useDownloads();
  const [selected, setSelected] = useState<readonly string[]>([]);
  // Filtering the invoices keeps the order of the table, whatever the order of ticking, and passes
  // over selected numbers that aren't in the list.
  const chosen = invoices.filter(({ InvoiceNo }) => selected.includes(InvoiceNo));
  // The chosen ones are a part of the invoices, so equal lengths mean that every row is ticked.
  const areAllSelected = chosen.length === invoices.length;

  // Makes a new array each time, because React skips the render when it is given the same one
  // again.
  const toggle = (number: string) =>
    setSelected(selected.includes(number) ? selected.filter((other) => other !== number) : [...selected, number]);
  // Spread into both buttons, so that they are switched on and off together.
  const button = chosen.length
    ? { customStyles: styles.button }
    : { buttonType: 'disabled', customStyles: styles.disabledButton };

  // The checkbox in the header ticks all rows, or clears them if all are ticked already. With two
  // of three ticked, it adds the third.
  return (
    <InvoiceDialog maxWidth={700} close={close}>
      <ScrollView horizontal contentContainerStyle={styles.scroll}>
        <View role="table" aria-label="Invoices" style={styles.table}>
          <View role="row" style={[styles.row, styles.head]}>
            <View role="columnheader">
              <Checkbox
                isSelected={areAllSelected}
                onSelect={() => setSelected(areAllSelected ? [] : invoices.map(({ InvoiceNo }) => InvoiceNo))}
                accessibilityLabel="All invoices"
              />
            </View>
            {columns.map(({ title, share }) => (
              <Text key={title} role="columnheader" style={[styles.cell, styles.title, { flex: share }]}>
                {title}
              </Text>
            ))}
          </View>
          {invoices.map((invoice) => (
            <View key={invoice.InvoiceNo} role="row" style={styles.row}>
              <View role="cell">
                <Checkbox
                  isSelected={selected.includes(invoice.InvoiceNo)}
                  onSelect={() => toggle(invoice.InvoiceNo)}
                  accessibilityLabel={`Invoice ${invoice.InvoiceNo}`}
                />
              </View>
              {columns.map(({ title, share, show }) => (
                <Text key={title} role="cell" style={[styles.cell, { flex: share }]}>
                  {show(invoice)}
                </Text>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
      {blocked.length > 0 && (
        <View role="alert">
          <Text>Your browser has blocked these. Open them here:</Text>
          {blocked.map((invoice) => (
            <LinkText key={invoice.InvoiceNo} to={gstInvoiceAddress(invoice)} external style={styles.link}>
              {invoice.InvoiceNo}
            </LinkText>
          ))}
        </View>
      )}
      <View style={styles.lastRow}>
        <Text role="status" style={styles.status}>
          {status}
        </Text>
        <CButton actionText="Download" onPress={() => download(chosen)} {...button} testID="gst-download" />
        <CButton
          actionText="Send Email"
          onPress={() => dispatch(fetchGSTEmailByPNR(chosen.map(emailRequest)))}
          {...button}
          testID="gst-email"
        />
      </View>
    </InvoiceDialog>
  );
}

const { primaryColor, smallFontSize } = baseStyleGuide;

/**
 * The table keeps a width of at least 560 and scrolls sideways where the dialog is narrower; the
 * minWidth of 100% lets it fill a wider one.
 */
const styles = StyleSheet.create({
  scroll: { minWidth: '100%' },
  table: { flex: 1, minWidth: 560 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderBottomWidth: 1,
    borderBottomColor: baseStyleGuide.borderColor,
  },
  head: { backgroundColor: '#D3D3D3' },
  cell: { fontSize: smallFontSize },
  title: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  link: { paddingVertical: 6, color: primaryColor },
  lastRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  status: { flexGrow: 1, color: primaryColor, textAlign: 'center' },
  button: { width: 130, backgroundColor: primaryColor },
  disabledButton: { width: 130, backgroundColor: '#D3D3D3' },
});
