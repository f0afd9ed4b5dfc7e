function measure() {
  const area = document.createElement('div');
  area.style.overflowY = 'scroll';
  document.body.append(area);
  const width = area.offsetWidth - area.clientWidth;
  area.remove();
  return width;
}

/** The room that a scroll bar takes at the edge of its area: none where it shows only while something scrolls. */
export const scrollBarWidth = measure();
