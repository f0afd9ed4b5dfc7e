import { createRoot } from 'react-dom/client';
import { ConfigureApp } from '#/containers/App/ConfigureApp';
import { dropStrayClicks } from '#/platform/strayClicks';

dropStrayClicks();
const root = document.getElementById('root');
if (root) createRoot(root).render(<ConfigureApp />);
