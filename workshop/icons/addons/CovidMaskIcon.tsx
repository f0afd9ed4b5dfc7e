/*
 * Paints a red face mask in layers: grey ear loops first, so the body covers their inner ends,
 * then the body, a darker fold on its left, and two pale pleats whose left parts are darker to
 * continue across that fold.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path } from '#/icons/vector';

export const CovidMaskIcon = CreateIcon(
  <G fill="none">
    <Path
      d="M8 3.4C4.6 1.6 1 2.6.9 5.9S4.6 11 8.3 10.4m14.7-7c3.4-1.8 7-.8 7.1 2.5s-3.7 5.1-7.4 4.5"
      stroke="#CBCBCB"
      strokeWidth="1.4"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path d="M7.6 2.3C10.6 2 12.4.5 15.5.5s4.9 1.5 7.9 1.8v6.2c0 2.9-3.7 5-7.9 5s-7.9-2.1-7.9-5z" fill="#C30B12" />
    <Path d="M7.6 2.3c.9-.1 1.7-.3 2.4-.5v10.3c-1.5-.9-2.4-2.1-2.4-3.6z" fill="#AF0E14" />
    <Path
      d="M10 4.6c3.6-1 7.4-1 13.4 0v1.3c-6-1-9.8-1-13.4 0zm0 3.6c3.6.9 7.4.9 13.4 0v.5l-.1.8c-5.9.9-9.7.9-13.3 0z"
      fill="#E85F65"
    />
    <Path d="M7.6 5.2 10 4.6v1.3l-2.4.6zm0 2.5 2.4.5v1.3l-2.2-.5z" fill="#D34B51" />
  </G>,
);
