/*
 * Draws the warning signs for goods that are barred from the flight and pairs each with its label.
 * `sign` lays a symbol over a coloured square in a 60 by 60 view box and makes an icon component
 * of it. The symbols are drawn in the same coordinates and are built while the module loads, so
 * each constant has to stand above its first use. Later shapes cover earlier ones, which makes the
 * order inside a symbol matter.
 */
import type { ReactNode } from 'react';
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path, Rect } from '#/icons/vector';

const BLACK = '#222222';

/** The signs on dangerous goods: a square that stands on its corner, in the colour of the danger. */
const sign = (colour: string, symbol: ReactNode) =>
  CreateIcon(
    <>
      <Path d="M30 2 58 30 30 58 2 30z" fill={colour} stroke={BLACK} strokeWidth="1.5" strokeLinejoin="round" />
      {symbol}
    </>,
    '0 0 60 60',
  );

/**
 * `y` shifts the flame down, or up when negative. In burningRing, -5 lifts its lowest point from
 * about 41 to 36, near the top of the ring at 35.
 */
const Flame = ({ y = 0 }: { y?: number }) => (
  <Path
    d="M31 15c1 6 8 9 8 17a9 9 0 0 1-18 0c0-4 3-6 3-10 2 1 3 3 3 5 3-3 4-7 4-12z"
    transform={`translate(0 ${y})`}
    fill={BLACK}
  />
);

const explosion = <Path d="m30 14 3 9 8-5-3 9 9 3-9 3 3 9-8-5-3 9-3-9-8 5 3-9-9-3 9-3-3-9 8 5z" fill={BLACK} />;

/**
 * Each line ends on the edge of the square, where the distances from the centre in x and y add up
 * to 28. At x = 16 that is 14 across, so 14 is left up and down: from 16 to 44.
 */
const stripes = <Path d="M16 16v28M23 9v42M30 2v56M37 9v42M44 16v28" stroke="#D9232E" strokeWidth="3.5" fill="none" />;

const cylinder = (
  <G fill={BLACK}>
    <Rect x="28" y="13" width="4" height="6" />
    <Rect x="24" y="18" width="12" height="27" rx="5" />
  </G>
);

/**
 * The bones come first so that the head lies over them, and the white eyes last so that the black
 * doesn't hide them.
 */
const skull = (
  <>
    <Path d="m18 38 24 9M42 38l-24 9" stroke={BLACK} strokeWidth="3.5" strokeLinecap="round" />
    <Circle cx="30" cy="24" r="9" fill={BLACK} />
    <Rect x="25" y="30" width="10" height="7" rx="2" fill={BLACK} />
    <G fill="#FFFFFF">
      <Circle cx="26.5" cy="24" r="2.4" />
      <Circle cx="33.5" cy="24" r="2.4" />
    </G>
  </>
);

const burningRing = (
  <>
    <Flame y={-5} />
    <Circle cx="30" cy="41" r="6" fill="none" stroke={BLACK} strokeWidth="2.5" />
  </>
);

/**
 * Three blades between the radii 5 and 11, a third of a turn apart; the dot of radius 3 leaves a
 * gap before them.
 */
const trefoil = (
  <G fill={BLACK}>
    <Circle cx="30" cy="30" r="3" />
    <Path d="M24.5 20.5a11 11 0 0 1 11 0L32.5 25.7a5 5 0 0 0-5 0zM41 30a11 11 0 0 1-5.5 9.5l-3-5.2A5 5 0 0 0 35 30zM24.5 39.5A11 11 0 0 1 19 30h6a5 5 0 0 0 2.5 4.3z" />
  </G>
);

/**
 * The triangle fills the lower corner: at y = 44 the square reaches from x = 16 to 44.
 */
const drops = (
  <>
    <Path d="M16 44h28L30 58z" fill={BLACK} />
    <Path d="M23 16c3 5 4 7 4 9a4 4 0 0 1-8 0c0-2 1-4 4-9zM38 20c3 5 4 7 4 9a4 4 0 0 1-8 0c0-2 1-4 4-9z" fill={BLACK} />
    <Rect x="18" y="36" width="24" height="4" rx="1" fill={BLACK} />
  </>
);

/**
 * The centres lie about 12 apart, twice the radius, so the strokes of width 3 run into one
 * another.
 */
const rings = (
  <G fill="none" stroke={BLACK} strokeWidth="3">
    <Circle cx="30" cy="23" r="6" />
    <Circle cx="24" cy="34" r="6" />
    <Circle cx="36" cy="34" r="6" />
  </G>
);

/**
 * The tips are drawn after the bow and cover the ends of its arms: a stroke of width 6 around x =
 * 21 reaches from 18 to 24, just as wide as the tip.
 */
const magnet = (
  <>
    <Path d="M21 18v13a9 9 0 0 0 18 0V18" fill="none" stroke="#D9232E" strokeWidth="6" />
    <Path d="M18 17h6v5h-6zM36 17h6v5h-6z" fill={BLACK} />
  </>
);

/**
 * Covers the lower half of the square, so it has to come before the flame.
 */
const halfYellow = <Path d="M2 30h56L30 58z" fill="#FFD200" />;

/** What nobody may take on board. */
export const restrictedItems = [
  { label: 'Explosives', Picture: sign('#F58220', explosion) },
  { label: 'Flammable Liquids', Picture: sign('#E8434D', <Flame />) },
  {
    label: 'Flammable Solids',
    Picture: sign(
      '#FFFFFF',
      <>
        {stripes}
        <Flame />
      </>,
    ),
  },
  { label: 'All Gases', Picture: sign('#4CB36B', cylinder) },
  { label: 'Poison', Picture: sign('#FFFFFF', skull) },
  { label: 'Oxidizers', Picture: sign('#FFD200', burningRing) },
  { label: 'Radioactive Medicine', Picture: sign('#FFE45C', trefoil) },
  { label: 'Corrosive Materials', Picture: sign('#FFFFFF', drops) },
  { label: 'Infectious Substances', Picture: sign('#FFFFFF', rings) },
  { label: 'Magnetic Material', Picture: sign('#FFFFFF', magnet) },
  {
    label: 'Organic Peroxide',
    Picture: sign(
      '#E8434D',
      <>
        {halfYellow}
        <Flame />
      </>,
    ),
  },
] as const;
