import { useEffect, useState } from 'react';
import { type PaxType, refusedCountMessage, withoutLoneInfants } from '#/features/SearchPage/model/rules/passengers';
import type { PaxCounts } from '#/types/search';

const MESSAGE_TIME = 2000;

/** A message that goes by itself; each one has its full time. */
function usePassingMessage() {
  const [message, setMessage] = useState({ text: '' });
  useEffect(() => {
    if (!message.text) return;
    const timer = setTimeout(setMessage, MESSAGE_TIME, { text: '' });
    return () => clearTimeout(timer);
  }, [message]);
  return [message.text, (text: string) => setMessage({ text })] as const;
}

/** A copy of the travellers to edit, with the reason why a number was refused. */
export function usePassengerCounts(stored: PaxCounts) {
  const [pax, setPax] = useState(stored);
  const [errMsg, showErrMsg] = usePassingMessage();

  return {
    pax,
    isChanged: pax !== stored,
    errMsg,
    changeHandler: (type: PaxType, count: number) => {
      setPax(withoutLoneInfants({ ...pax, [type]: count }));
      showErrMsg('');
    },
    showTravellerErrorMsg: (type: PaxType, count: number) => showErrMsg(refusedCountMessage(type, count)),
  };
}
