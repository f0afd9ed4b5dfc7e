import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

const edgeAt = (degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  return `${(1000 * Math.cos(angle)).toFixed(0)} ${(1000 * Math.sin(angle)).toFixed(0)}`;
};
const rays = Array.from({ length: 18 }, (_, index) => `M0 0L${edgeAt(20 * index - 5)}L${edgeAt(20 * index + 5)}z`);

/** From the middle of the wheel outwards, as behind the game's own title. */
export const Rays = CreateIcon(<Path d={rays.join('')} fill="#cf2b31" />, '-180 -112 360 220');
