/** A flag is a pair of letters that only some fonts draw as one picture; others draw both, or two empty boxes. */
function drawsPairAsOne() {
  const context = document.createElement('canvas').getContext('2d');
  if (!context) return false;
  const letter = context.measureText('🇮').width;
  return context.measureText('🇮🇳').width < 1.5 * letter;
}

export const canDrawFlags = drawsPairAsOne();
