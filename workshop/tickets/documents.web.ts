const HANDOVER_TIME = 100;

/** Has the browser save the document among the downloads. */
export async function savePdf(content: ArrayBuffer, fileName: string) {
  const address = URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
  const link = document.createElement('a');
  link.href = address;
  link.download = fileName;
  link.hidden = true;
  document.body.append(link);
  link.click();
  link.remove();
  setTimeout(() => URL.revokeObjectURL(address), HANDOVER_TIME);
}

/** Opens the page in a window of its own, from where it can be printed. */
export async function showPrintable(html: string) {
  const page = window.open();
  page?.document.write(html);
  page?.document.close();
}
