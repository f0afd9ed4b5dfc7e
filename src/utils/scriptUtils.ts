/** For the web: what the script defines is there once the browser has run it. */
function loadScript(address: string) {
  const isThere = Array.from(document.scripts).some((script) => script.getAttribute('src') === address);
  if (isThere) return;
  const script = document.createElement('script');
  script.src = address;
  document.body.append(script);
}

export const scriptUtils = { loadScript };
