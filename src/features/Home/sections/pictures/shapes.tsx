/*
 * Holds two silhouettes, filled in the caller's colour and placed by its translate and scale. The
 * aeroplane reaches left of and above its origin, to x -34 and y -74; the seat starts at 0 and is
 * 340 units high.
 */
import { Path } from '#/icons/vector';

export const Aeroplane = ({ fill }: { fill: string }) => (
  <Path
    d="M0 0c26-9 60-12 96-12h92l-70-62h26l112 62h64c30 0 52 10 52 20s-22 18-52 18h-66L140 96h-28l66-70H92C54 26 20 20-2 10L-34-36h22z"
    fill={fill}
  />
);

export const Seat = ({ fill }: { fill: string }) => (
  <>
    <Path d="M4 44Q4 0 48 0h38q40 0 44 44l16 186H20z" fill={fill} />
    <Path d="M36 34a16 16 0 0 1 16-16h42a16 16 0 0 1 16 16v12a16 16 0 0 1-16 16H52a16 16 0 0 1-16-16z" fill="#ffcf06" />
    <Path d="M24 220h148a29 29 0 0 1 0 58H24a24 24 0 0 1-24-24v-10a24 24 0 0 1 24-24" fill={fill} />
    <Path d="M122 170h76a10 10 0 0 1 0 20h-76z" fill="#ffcf06" />
    <Path d="M34 278h20v62H34zm110 0h20v62h-20z" fill="#5b0a0c" />
  </>
);
