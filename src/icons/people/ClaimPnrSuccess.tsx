/*
 * Strokes a scalloped badge and the tick inside it with a gold gradient, leaving both unfilled.
 */
import { CreateIcon } from '../CreateIcon';
import { Defs, LinearGradient, Path, Stop } from '../vector';

/**
 * The gradient sets no gradientUnits, so its percentages refer to the bounding box of the shape it
 * paints. Badge and tick share one path, so the gold runs across both without restarting at the
 * tick.
 */
export const ClaimPnrSuccess = CreateIcon(
  <>
    <Defs>
      <LinearGradient id="ClaimPnrSuccess-gold" x1="18.4%" y1="50%" x2="83.153%" y2="71.62%">
        <Stop offset="0" stopColor="#E1C16F" />
        <Stop offset="1" stopColor="#CB9F41" />
      </LinearGradient>
    </Defs>
    <Path
      d="M23.22 2.64q2.78-2.74 5.56 0l.62.6q2.78 2.74 6.64 2.16l.86-.13q3.85-.58 4.5 3.27l.14.86q.64 3.84 4.1 5.64l.77.4q3.46 1.8 1.72 5.29l-.39.78q-1.74 3.49 0 6.98l.39.78q1.74 3.49-1.72 5.29l-.77.4q-3.46 1.8-4.1 5.64l-.14.86q-.65 3.85-4.5 3.27l-.86-.13q-3.86-.58-6.64 2.16l-.62.6q-2.78 2.74-5.56 0l-.62-.6q-2.78-2.74-6.64-2.16l-.86.13q-3.85.58-4.5-3.27l-.14-.86q-.64-3.84-4.1-5.64l-.77-.4q-3.46-1.8-1.72-5.29l.39-.78Q6 25 4.26 21.51l-.39-.78q-1.74-3.49 1.72-5.29l.77-.4q3.46-1.8 4.1-5.64l.14-.86q.65-3.85 4.5-3.27l.86.13q3.86.58 6.64-2.16zM17 25.6l6.3 6.3 12-13.2"
      fill="none"
      stroke="url(#ClaimPnrSuccess-gold)"
      strokeWidth="2.4"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
  '0 0 52 50',
);
