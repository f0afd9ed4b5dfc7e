import type { GameFlow } from '#/types/game';

/** Addresses can be typed: whatever else they name is the game of new bookings. */
export const gameFlowOf = (name: unknown): GameFlow => (name === 'mmb' ? 'mmb' : 'booking');
