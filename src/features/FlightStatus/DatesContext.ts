import { createContext } from 'react';
import { daysAround } from './model/rules/days';

/** The days to choose from, as they were when flight status was opened: none changes its name at midnight. */
export const DatesContext = createContext(daysAround());
