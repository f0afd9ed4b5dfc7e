import { createRoot } from 'react-dom/client';
import { ConfigureApp } from '#/containers/App/ConfigureApp';

const root = document.getElementById('root');
if (root) createRoot(root).render(<ConfigureApp />);
