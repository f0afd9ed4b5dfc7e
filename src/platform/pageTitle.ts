/** Phones show no title beside the page's own. */
export const usePageTitle = (_title?: string) => undefined;
