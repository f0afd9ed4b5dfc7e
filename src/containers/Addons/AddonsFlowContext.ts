import { createContext } from 'react';
import type { AddonsFlow } from './model/types';

/** The road on which the add-ons page was opened. Whoever mounts the page gives it. */
export const AddonsFlowContext = createContext<AddonsFlow>({ flow: 'bookingFlow', checkinJourneys: [] });
