/*
 * Draws a suitcase from plain vector shapes in four colours, and a grey version of it. Later
 * shapes cover earlier ones, so the order of the elements is part of the drawing.
 */
import { Circle, G, Path, Rect } from '#/icons/vector';

interface SuitcaseProps {
  body: string;
  shade: string;
  light: string;
  accent: string;
}

/**
 * The rods end at y 54 while the body starts at 46.8, so the body hides their lower ends.
 */
export const Suitcase = ({ body, shade, light, accent }: SuitcaseProps) => (
  <>
    <G fill={light}>
      <Path d="M10.3 138h10.3v7.5a4.5 4.5 0 0 1-4.5 4.5h-1.3a4.5 4.5 0 0 1-4.5-4.5zm46.3 0h10.3v7.5a4.5 4.5 0 0 1-4.5 4.5h-1.3a4.5 4.5 0 0 1-4.5-4.5z" />
      <Rect x="20.6" y="8" width="5.14" height="46" />
      <Rect x="51.4" y="8" width="5.14" height="46" />
    </G>
    <Rect y="46.8" width="76.8" height="92.4" rx="10.286" fill={body} />
    <Path
      d="M12.8 46.8v58.4A21.2 21.2 0 0 0 34 126.4h42.8v2.51a10.3 10.3 0 0 1-10.29 10.29H10.3A10.3 10.3 0 0 1 0 128.91V57.1A10.3 10.3 0 0 1 10.29 46.8z"
      fill={shade}
    />
    <Rect x="20.6" y="5.15" width="36" height="5.15" fill={accent} />
    <Path d="M20.6 5.15V5a5 5 0 0 1 5-5h26a5 5 0 0 1 5 5v.15z" fill={light} />
    <Circle cx="60" cy="66" r="7.2" fill={accent} />
  </>
);

/**
 * The shift makes the suitcase span x 20 to 96.8.
 */
export const GreySuitcase = () => (
  <G transform="translate(20 0)">
    <Suitcase body="#CFCFCF" shade="#B7B7B7" light="#ECECEC" accent="#B5B5B5" />
  </G>
);
