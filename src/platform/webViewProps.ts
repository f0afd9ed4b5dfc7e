export interface WebViewProps {
  readonly address: string;
  /** Names the page to screen readers. */
  readonly title: string;
  /** Called for the first page, whether it could be loaded or not. */
  readonly onLoadEnd?: () => void;
}
