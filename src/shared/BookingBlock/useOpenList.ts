import { useState } from 'react';

type ListName = 'origin' | 'destination' | 'dates' | 'travellers' | 'currency';

export interface BlockList {
  readonly isOpen: boolean;
  readonly open: () => void;
  readonly close: () => void;
}

/** One list of the block is open at a time: opening one closes the other. */
export function useOpenList() {
  const [openList, setOpenList] = useState<ListName>();
  return (name: ListName): BlockList => ({
    isOpen: openList === name,
    open: () => setOpenList(name),
    close: () => setOpenList((current) => (current === name ? undefined : current)),
  });
}
