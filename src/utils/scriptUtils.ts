const loaded = new Map<string, Promise<void>>();

function addScript(address: string, hasCome: () => boolean) {
  return new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onerror = () => {
      script.remove();
      loaded.delete(address);
      reject(new Error(`${address} could not be loaded`));
    };
    // The log-in page of a network loads, too.
    script.onload = (event) => (hasCome() ? resolve() : script.onerror?.(event));
    document.body.append(script);
  });
}

/** For the web: settles once what the script brings is there. One that did not come is asked for anew. */
function loadScript(address: string, hasCome = () => true) {
  const loading = loaded.get(address) ?? addScript(address, hasCome);
  loaded.set(address, loading);
  return loading;
}

export const scriptUtils = { loadScript };
