/// <reference types="vite/client" />
import type { ComponentType } from 'react';
import { createRoot } from 'react-dom/client';

/**
 * Gives one import function per page instead of the pages themselves, so only the wanted one is
 * loaded.
 */
const pages = import.meta.glob<{ readonly default: ComponentType }>('./pages/*.tsx');

/** "controls" for "./pages/controls.tsx", as in the address "/workshop/?page=controls". */
const nameOf = (path: string) => path.replace(/^.*\/|\.tsx$/g, '');

const Contents = () => (
  <ul>
    {Object.keys(pages).map((path) => (
      <li key={path}>
        <a href={`?page=${nameOf(path)}`}>{nameOf(path)}</a>
      </li>
    ))}
  </ul>
);

const wanted = new URLSearchParams(location.search).get('page');
/**
 * A missing or unknown name finds no entry, so load stays undefined and the list of pages is
 * shown.
 */
const [, load] = Object.entries(pages).find(([path]) => nameOf(path) === wanted) ?? [];
const Page = load ? (await load()).default : Contents;

const root = document.getElementById('root');
if (root) createRoot(root).render(<Page />);
