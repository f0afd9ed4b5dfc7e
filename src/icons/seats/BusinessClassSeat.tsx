/*
 * Draws a seat from the side in brownish orange, with a seated figure over it. The figure names no
 * fill, so it takes the inherited one, which is black by SVG's default.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const BusinessClassSeat = CreateIcon(
  <>
    <Path
      d="M4.24 10.1h6.26a1 1 0 0 1 .6.22l2.5 2.2a.9.9 0 1 1-1.2 1.36l-2.24-1.98H3.6a.9.9 0 0 1-.85-.6L.05 3.5a.9.9 0 0 1 1.7-.6zm.16 3.1h5.8a.6.6 0 0 1 .6.6v.6a.6.6 0 0 1-.6.6H4.4a.6.6 0 0 1-.6-.6v-.6a.6.6 0 0 1 .6-.6"
      fill="#B06000"
    />
    <Path d="M2.2 1.8a1.8 1.8 0 1 1 3.6 0 1.8 1.8 0 1 1-3.6 0m4.25 5.9h4.35a1 1 0 0 1 .5.14l6 3.5a1 1 0 0 1-1 1.72L10.53 9.7H5.8a1 1 0 0 1-.91-.6l-1.5-3.4a1 1 0 1 1 1.82-.8z" />
  </>,
);
