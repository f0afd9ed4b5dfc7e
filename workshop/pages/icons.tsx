/// <reference types="vite/client" />
import { type CSSProperties, useState } from 'react';
import type { IconComponent } from '#/icons/CreateIcon';
import { iconSizes } from '../iconSizes';

type IconFile = Record<string, IconComponent>;

const files = Object.entries(
  import.meta.glob<IconFile>(['../../src/icons/[a-z]*/*.tsx', '../icons/[a-z]*/*.tsx', '!**/shapes.tsx'], {
    eager: true,
  }),
);
const areas = Map.groupBy(files, ([path]) => path.split('/').at(-2));
const scales = [1, 3];

const styles = {
  icons: { display: 'flex', flexWrap: 'wrap', gap: 8, fontSize: 12 },
  figure: {
    display: 'flex',
    flexDirection: 'column',
    justifyContent: 'space-between',
    gap: 12,
    margin: 0,
    padding: 12,
  },
  scales: { display: 'flex', alignItems: 'center', gap: 16, margin: 'auto 0' },
} satisfies Record<string, CSSProperties>;

function IconFigure({ name, Icon, ground }: { name: string; Icon: IconComponent; ground: string }) {
  const [width, height] = iconSizes[name] ?? [24, 24];
  return (
    <figure style={{ ...styles.figure, background: ground }}>
      <div style={styles.scales}>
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
export default function IconSheet() {
  const [ground, setGround] = useState('#e4e9ed');
  return (
    <>
      <input aria-label="Ground" type="color" value={ground} onChange={(event) => setGround(event.target.value)} />
      {[...areas].map(([area, icons]) => (
        <section key={area}>
          <h2>{area}</h2>
          <div style={styles.icons}>
            {icons
              .flatMap(([, file]) => Object.entries(file))
              .map(([name, Icon]) => (
                <IconFigure key={name} name={name} Icon={Icon} ground={ground} />
              ))}
          </div>
        </section>
      ))}
    </>
  );
}
