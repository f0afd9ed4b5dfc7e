const loaded = new Map<string, Promise<void>>();

function addScript(address: string) {
  return new Promise<void>((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      loaded.delete(address);
      reject(new Error(`${address} could not be loaded`));
    };
    document.body.append(script);
  });
}

/** For the web: settles once the browser has run the script. One that did not come is asked for anew. */
function loadScript(address: string) {
  const loading = loaded.get(address) ?? addScript(address);
  loaded.set(address, loading);
  return loading;
}

export const scriptUtils = { loadScript };
