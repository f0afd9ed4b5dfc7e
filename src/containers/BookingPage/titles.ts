/*
 * Offers the shared adult titles plus Doctor, and a separate pair for children.
 */
import { adultTitles } from '#/AppComponents/TitleChoice';

export const titleChoices = [...adultTitles, { id: 'DR', text: 'Doctor' }] as const;

export const childTitleChoices = [
  { id: 'MS', text: 'Miss' },
  { id: 'MR', text: 'Master' },
] as const;
