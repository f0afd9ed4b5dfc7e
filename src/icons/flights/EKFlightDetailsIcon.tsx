/*
 * Draws an aircraft tail fin with curved colour bands. Three gradients are defined first, then the
 * fin is painted and the bands are laid over it, so the order of the paths matters. The middle
 * band names no fill and takes whatever it inherits.
 */
import { CreateIcon } from '../CreateIcon';
import { Defs, G, LinearGradient, Path, Stop } from '../vector';

/**
 * The matrix mirrors the drawing left to right through x' = 104 - x, so x = 62 lands at 42.
 * Gradient coordinates use the same unmirrored units as the paths and flip with them. The ids
 * carry the icon's name because url(#...) looks them up across the whole page.
 */
export const EKFlightDetailsIcon = CreateIcon(
  <G transform="matrix(-1 0 0 1 104 0)">
    <Defs>
      <LinearGradient id="EKFlightDetailsIcon-fin" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="104" y2="0">
        <Stop offset="0" stopColor="#FFFFFF" />
        <Stop offset="0.4085" stopColor="#D1D3D4" />
        <Stop offset="0.7969" stopColor="#F1F2F2" />
        <Stop offset="1" stopColor="#D1D3D4" />
      </LinearGradient>
      <LinearGradient
        id="EKFlightDetailsIcon-red"
        gradientUnits="userSpaceOnUse"
        x1="9.8447"
        y1="0"
        x2="71.3789"
        y2="0"
      >
        <Stop offset="0" stopColor="#ED1C24" />
        <Stop offset="0.0425" stopColor="#DF1C24" />
        <Stop offset="0.1187" stopColor="#CC1C24" />
        <Stop offset="0.1972" stopColor="#C11C24" />
        <Stop offset="0.2809" stopColor="#BD1C24" />
        <Stop offset="0.6685" stopColor="#ED1C24" />
        <Stop offset="0.8876" stopColor="#BC1C24" />
        <Stop offset="1" stopColor="#AB3E3A" />
      </LinearGradient>
      <LinearGradient
        id="EKFlightDetailsIcon-green"
        gradientUnits="userSpaceOnUse"
        x1="97.8789"
        y1="-1.8887"
        x2="61.1219"
        y2="61.7762"
      >
        <Stop offset="0" stopColor="#006838" />
        <Stop offset="0.6685" stopColor="#006838" />
        <Stop offset="0.8876" stopColor="#009444" />
        <Stop offset="1" stopColor="#006838" />
      </LinearGradient>
    </Defs>
    <Path d="M0 86 62 6q4.5-6 12-6h30L84 86z" fill="url(#EKFlightDetailsIcon-fin)" />
    <Path d="M9.8 86C34 68 55 44 71.4 1 60 50 46 70 33 86z" fill="url(#EKFlightDetailsIcon-red)" />
    <Path d="M39 86C58 66 74 40 82 0h5c-5 42-18 68-32 86z" />
    <Path d="M61 86C79 62 91 36 95 0h9L84 86z" fill="url(#EKFlightDetailsIcon-green)" />
  </G>,
  '0 0 104 86',
);
