/** A card that is typed in. */
export function NewCard() {
  return null;
}
