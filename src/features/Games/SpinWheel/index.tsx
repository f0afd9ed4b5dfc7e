import { useLocation, useParams } from 'react-router';
import { WebView } from '#/platform/WebView';
import { Page } from '#/shared/Page';
import { settings } from '#/utils/settings';
import { gameFlowOf } from '../gameFlow';

/** The game is a page of the web site. Whoever opens it names the flow in the navigation state. */
export default function SpinWheel() {
  const { state } = useLocation();
  const params = useParams();
  const flow = gameFlowOf(state?.flow ?? params.flow);
  return (
    <Page title="Spin Wheel" backButtonTestID="notfound-back-btn">
      <WebView address={`${settings.apiUrl}/games/spinTheWheel/${flow}?from=webview`} title="Spin Wheel" />
    </Page>
  );
}
