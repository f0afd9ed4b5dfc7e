/*
 * Holds SVG pieces that icons embed in their own drawings.
 */
import type { ReactNode } from 'react';
import { Circle, Defs, G, LinearGradient, Stop } from './vector';

/**
 * Children with no fill of their own inherit the group's orange.
 */
export const TripRing = ({ children }: { children: ReactNode }) => (
  <>
    <Circle cx="11" cy="11" r="10" fill="none" stroke="#F7941D" strokeWidth="0.8" />
    <G fill="#F7941D">{children}</G>
  </>
);

/**
 * Paints nothing itself: callers fill a shape with url(#id), using the id passed here.
 */
export const RedGradient = ({ id }: { id: string }) => (
  <Defs>
    <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
      <Stop offset="0" stopColor="#E31A29" />
      <Stop offset="1" stopColor="#A3040A" />
    </LinearGradient>
  </Defs>
);
