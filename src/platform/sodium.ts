/** The NaCl cipher. A chunk of its own, which the browser takes long to compile: the first screen goes first. */
export async function loadSodium() {
  await new Promise((resolve) => ('requestIdleCallback' in globalThis ? requestIdleCallback(resolve) : resolve(0)));
  const { default: sodium } = await import('libsodium-wrappers');
  await sodium.ready;
  return sodium;
}
