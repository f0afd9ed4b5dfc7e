import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path, Rect } from '#/icons/vector';

/** A figure from head to foot, 36 wide and 122 high. */
const Person = ({ x, y = 0, colour }: { x: number; y?: number; colour: string }) => (
  <G transform={`translate(${x} ${y})`} fill={colour}>
    <Circle cx="18" cy="11" r="11" />
    <Path d="M4 34a10 10 0 0 1 10-10h8a10 10 0 0 1 10 10v34a4 4 0 0 1-8 0v50a4 4 0 0 1-5 4h-2a4 4 0 0 1-5-4V68a4 4 0 0 1-8 0z" />
  </G>
);

/** Passengers who wait to board. */
export const PassengersDrawing = CreateIcon(
  <>
    <Person x={2} y={20} colour="#C9C9C9" />
    <Person x={34} y={16} colour="#B3B3B3" />
    <Rect x="6" y="108" width="20" height="30" rx="3" fill="#F7941D" />
    <Person x={64} y={20} colour="#9A9A9A" />
    <Rect x="0" y="142" width="102" height="2" fill="#D8D8D8" />
  </>,
  '0 0 102 148',
);

/** Who reads their passes. */
export const AttendeeDrawing = CreateIcon(
  <>
    <Person x={10} y={16} colour="#C50B17" />
    <Rect x="0" y="74" width="26" height="68" rx="2" fill="#8C8C8C" />
    <Rect x="0" y="142" width="49" height="2" fill="#D8D8D8" />
  </>,
  '0 0 49 148',
);
