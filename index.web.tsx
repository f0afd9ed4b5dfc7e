import { createRoot } from 'react-dom/client';
import { ConfigureApp } from '#/containers/App/ConfigureApp';
import { letKeysScroll } from '#/platform/scrollingKeys';
import { dropStrayClicks } from '#/platform/strayClicks';

dropStrayClicks();
letKeysScroll();
const root = document.getElementById('root');
if (root) createRoot(root).render(<ConfigureApp />);
