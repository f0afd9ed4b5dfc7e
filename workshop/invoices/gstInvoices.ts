/*
 * Holds the rules of the invoice form and builds its requests, as functions without side effects.
 * Typing only keeps out characters that don't fit; whether a number is complete is a separate
 * question, asked on submit and for the error texts.
 */
import type { GstInvoice, GstInvoiceAnswer, GstRequest } from '#/types/home';
import type { Maybe } from '#/types/maybe';
import { validations } from '#/utils/validations';

const INVOICE_NUMBER_LENGTH = 16;

export interface InvoiceEntry {
  readonly pnr: string;
  readonly invoice: string;
}

/** What a keystroke makes of the entry; one that can't belong to a number changes nothing. Only one field is filled. */
export function typeInvoiceEntry(entry: InvoiceEntry, field: keyof InvoiceEntry, text: string): InvoiceEntry {
  // A PNR may hold anything but the listed symbols, an invoice number only digits and at most one
  // slash. Empty text passes both, so a field can be cleared.
  const isAccepted = field === 'pnr' ? !/[`!@#$%^&*()_|+\-=?;:'",.<>{}[\]\\/]/.test(text) : /^\d*\/?\d*$/.test(text);
  if (!isAccepted) return entry;
  return field === 'pnr' ? { pnr: text, invoice: '' } : { pnr: '', invoice: text };
}

export const isPnrEntered = ({ pnr }: InvoiceEntry) => validations.isPNRValid(pnr.trim());
export const isInvoiceEntered = ({ invoice }: InvoiceEntry) => invoice.trim().length >= INVOICE_NUMBER_LENGTH;

export const lookupRequest = ({ pnr, invoice }: InvoiceEntry): GstRequest => ({
  RequestType: 'PNRGSTDetails',
  PNR: pnr,
  GSTMailNumber: '',
  InvoiceNumber: invoice,
  Email: '',
});

export const emailRequest = ({ PNRNo, InvoiceNo }: GstInvoice): GstRequest => ({
  RequestType: 'EmailInvoices',
  PNR: PNRNo,
  GSTMailNumber: '',
  InvoiceNumber: InvoiceNo,
  Email: '',
});

/**
 * The default covers an answer without a message, on which includes would throw.
 */
export const isNothingFound = ({ PNRGSTDetailsMessage = '' }: Maybe<GstInvoiceAnswer>) =>
  PNRGSTDetailsMessage.includes('-1|No record found.');
