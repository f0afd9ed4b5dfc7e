/*
 * Renders a DateEntry for the 'datepicker' variant and a TextEntry for all else.
 */
import { DateEntry, type DateEntryProps } from './DateEntry';
import { TextEntry, type TextEntryProps } from './TextEntry';

export function TextField(props: TextEntryProps | DateEntryProps) {
  return props.variant === 'datepicker' ? <DateEntry {...props} /> : <TextEntry {...props} />;
}
