/** The second click of a double click must not press what the first one has led to. */
export function dropStrayClicks() {
  let clickedPage = '';
  const drop = (event: MouseEvent) => {
    if (event.detail < 2) clickedPage = window.location.href;
    if (clickedPage === window.location.href) return;
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', drop, true);
}
