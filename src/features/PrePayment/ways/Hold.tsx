import { useState } from 'react';
import { Text } from '#/components/Text';
import { HOUR } from '#/utils/durations';

const HELD_FOR = 6 * HOUR;

/** "Tue Mar 05 2024 17:30:00 GMT+05:30 (India Standard Time)" */
const endOfHold = (now = Date.now()) => String(new Date(now + HELD_FOR)).replace('0530', '05:30');

/** Books now, and leaves the payment for later. */
export function Hold() {
  const [end] = useState(endOfHold);
  return <Text>The reservation will be on hold until: {end}</Text>;
}
