/*
 * Draws a question mark in a speech bubble. Its dot is a line of 0.05, visible through its round
 * caps.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path } from '#/icons/vector';

export const SupportIcon = CreateIcon(
  <G fill="none" stroke="#CB9F41" strokeWidth="1.1" strokeLinecap="round" strokeLinejoin="round">
    <Path d="M2.8 12.2A7 7 0 1 1 6 14.5L1.5 15.3z" />
    <Path d="M6.1 6.3a1.9 1.9 0 1 1 2.8 1.7c-.6.3-.9.6-.9 1.3m0 2v.05" />
  </G>,
  '0 0 16 16',
);
