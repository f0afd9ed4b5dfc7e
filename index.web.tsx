import { createRoot } from 'react-dom/client';
import { ConfigureApp, startApp } from '#/features/App/ConfigureApp';
import { keepFocus } from '#/platform/keepFocus';
import { letKeysScroll } from '#/platform/scrollingKeys';
import { dropStrayClicks } from '#/platform/strayClicks';

dropStrayClicks();
letKeysScroll();
keepFocus();
startApp();
const root = document.getElementById('root');
if (root) createRoot(root).render(<ConfigureApp />);
