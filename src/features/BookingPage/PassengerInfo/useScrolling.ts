import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { hasMessages } from '#/utils/formMessages';
import { selectContactMessages, selectGstMessages } from '../model/selectors';

/** Brings into view what the traveller has to fill in next: the contact stands at the top, the GST details at the end. */
export function useScrolling() {
  const content = useRef<ScrollView>(null);
  const isGstFormNew = useRef(false);
  const contactMessages = useSelector(selectContactMessages);
  const gstMessages = useSelector(selectGstMessages);

  useEffect(() => {
    if (hasMessages(contactMessages)) content.current?.scrollTo({ y: 0 });
    else if (hasMessages(gstMessages)) content.current?.scrollToEnd();
  }, [contactMessages, gstMessages]);

  return {
    content,
    showGstForm: (isOn: boolean) => {
      isGstFormNew.current = isOn;
      if (!isOn) content.current?.scrollTo({ y: 0 });
    },
    /** The page grows with the form, below what shows. */
    followGstForm: () => {
      if (isGstFormNew.current) content.current?.scrollToEnd();
      isGstFormNew.current = false;
    },
  };
}
