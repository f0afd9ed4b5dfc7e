import { Navigate, useLocation } from 'react-router';
import { WebView } from '#/platform/WebView';
import { Page } from '#/shared/Page';

/** A page of the loyalty club. Whoever opens it names it in the navigation state. */
export default function ProfileWebview() {
  const { state } = useLocation();
  if (!state?.webviewUrl) return <Navigate to="/" replace />;
  return (
    <Page title={state.header} backButtonTestID="notfound-back-btn">
      <WebView address={state.webviewUrl} title={state.header} />
    </Page>
  );
}
