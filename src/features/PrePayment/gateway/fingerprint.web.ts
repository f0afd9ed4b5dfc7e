import { clientConfig } from '#/clientConfig';
import { keepsRecords } from '#/platform/keepsRecords';
import { scriptUtils } from '#/utils/scriptUtils';

/** Lets the card companies recognise the device that pays; a payment works without. */
export function loadFingerprint() {
  const { cybersourceUrl, cybersourceOrgId, cybersourceMerchantId } = clientConfig;
  if (!keepsRecords()) return;
  const id = crypto.getRandomValues(new Uint32Array(2)).join('');
  localStorage.setItem('devicePrintID', id);
  const query = new URLSearchParams({ org_id: cybersourceOrgId, session_id: cybersourceMerchantId + id });
  scriptUtils.loadScript(`${cybersourceUrl}/fp/tags.js?${query}`).catch(() => undefined);
}
