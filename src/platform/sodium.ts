/** The NaCl cipher. A chunk of its own, so that the first screen does not wait for it. */
export async function loadSodium() {
  const { default: sodium } = await import('libsodium-wrappers');
  await sodium.ready;
  return sodium;
}
