/*
 * Draws a white percent sign on a grey disc 80 units across. Between them lie two ragged-edged
 * grey shapes whose arcs share the disc's radius of 40, so they end flush with its rim. Siblings
 * paint in order: the darker shape must follow the lighter one that it partly covers, and the sign
 * comes last.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, G, Path } from '../vector';

export const NoVouchers = CreateIcon(
  <>
    <Circle cx="40" cy="40" r="40" fill="#E2E2E2" />
    <Path
      d="M78.92 49.22a40 40 0 0 1-65 21.1L59.8 24.45l3.89 3.9-2.83 2.82 3.89 3.89 2.83-2.83 3.89 3.9-2.83 2.82 3.89 3.89L75.36 40l3.88 3.89-2.82 2.83z"
      fill="#A2A2A2"
    />
    <Path
      d="M78.92 49.22a40 40 0 0 1-2.98 8.34L51.31 32.93l8.49-8.49 3.89 3.9-2.83 2.82 3.89 3.89 2.83-2.83 3.89 3.9-2.83 2.82 3.89 3.89L75.36 40l3.88 3.89-2.82 2.83z"
      fill="#929292"
    />
    <G fill="none" stroke="#FFF" strokeWidth="3">
      <Circle cx="43" cy="49" r="3.5" />
      <Circle cx="54" cy="60" r="3.5" />
      <Path d="m55.5 47.5-14 14" strokeLinecap="round" />
    </G>
  </>,
);
