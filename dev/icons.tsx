/// <reference types="vite/client" />
import { type CSSProperties, useState } from 'react';
import { createRoot } from 'react-dom/client';
import type { IconComponent } from '#/icons/CreateIcon';
import { iconSizes } from './iconSizes';

/**
 * The exports of one icon module by name, since a single file may hold several icons.
 */
type IconFile = Record<string, IconComponent>;

/**
 * Eager loading gives the modules themselves rather than functions that import them, so the sheet
 * can draw without waiting. Each entry pairs a path with its module, and files called shapes.tsx
 * are left out.
 */
const files = Object.entries(
  import.meta.glob<IconFile>(['../src/icons/[a-z]*/*.tsx', '!**/shapes.tsx'], { eager: true }),
);
/**
 * The folder just above the file names the group: '../src/icons/arrows/Left.tsx' falls under
 * 'arrows'.
 */
const areas = Map.groupBy(files, ([path]) => path.split('/').at(-2));
const scales = [1, 3];

function IconFigure({ name, Icon }: { name: string; Icon: IconComponent }) {
  // An icon without an entry in iconSizes counts as 24 by 24. At scale 3 it is drawn 72 by 72
  // while its viewBox stays 0 0 24 24, so the drawing grows instead of gaining empty room.
  const [width, height] = iconSizes[name] ?? [24, 24];
  return (
    <figure>
      <div>
        {scales.map((scale) => (
          <Icon
            key={scale}
            width={width * scale}
            height={height * scale}
            viewBox={`0 0 ${width} ${height}`}
            fill="#6b8299"
            color="#2f4f6e"
          />
        ))}
      </div>
      <figcaption>{name}</figcaption>
    </figure>
  );
}

/** Every icon at its own size and three times as large, on a ground of any colour. */
function IconSheet() {
  const [ground, setGround] = useState('#e4e9ed');
  return (
    <main style={{ '--ground': ground } as CSSProperties}>
      <input aria-label="Ground" type="color" value={ground} onChange={(event) => setGround(event.target.value)} />
      {[...areas].map(([area, icons]) => (
        <section key={area}>
          <h2>{area}</h2>
          <div>
            {icons
              .flatMap(([, file]) => Object.entries(file))
              .map(([name, Icon]) => (
                <IconFigure key={name} name={name} Icon={Icon} />
              ))}
          </div>
        </section>
      ))}
    </main>
  );
}

const root = document.getElementById('root');
if (root) createRoot(root).render(<IconSheet />);
