/*
 * Draws the shared suitcase in pale yellows with an orange accent.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Suitcase } from './shapes';

export const SuitcaseUpcoming = CreateIcon(
  <Suitcase body="#FFE5A7" shade="#FFD879" light="#FFEBD4" accent="#F7941D" />,
  '0 0 77 150',
);
