import { useEffect } from 'react';

const site = document.title;

/** Names the page in the browser's tab, history and bookmarks while it is shown. */
export function usePageTitle(title?: string) {
  useEffect(() => {
    if (!title) return;
    const below = document.title;
    document.title = `${title} | ${site}`;
    return () => {
      document.title = below;
    };
  }, [title]);
}
