/** Loads and runs a script. One from elsewhere needs the hash of its content, since it runs with all our rights. */
export function loadLib(address: string, integrity?: string): Promise<void> {
  const { href, origin } = new URL(address, location.href);
  if (origin !== location.origin && !integrity) return Promise.reject(new Error(`No hash is given for ${href}`));
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = href;
    if (integrity) {
      script.integrity = integrity;
      script.crossOrigin = 'anonymous';
    }
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`${href} could not be loaded`));
    document.head.append(script);
  });
}
