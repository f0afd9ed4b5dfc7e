/** Tells a list where its items stand, so that it need not draw those it scrolls past. */
export function itemLayout(heights: readonly number[]) {
  let offset = 0;
  const layouts = heights.map((length, index) => {
    const layout = { index, offset, length };
    offset += length;
    return layout;
  });
  return (_data: unknown, index: number) => layouts[index] ?? { index, offset, length: 0 };
}
