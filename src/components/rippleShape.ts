export type RippleCircleProps = {
  centre: { readonly x: number; readonly y: number };
  /** The widest it grows, and how long that takes in milliseconds. */
  size: number;
  duration: number;
  color: string;
};

export const circleStyle = ({ centre, size, color }: RippleCircleProps) => ({
  position: 'absolute' as const,
  left: centre.x - size / 2,
  top: centre.y - size / 2,
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor: color,
});
