/** The NaCl cipher, a chunk of its own, which the browser takes long to compile. */
export async function loadSodium() {
  const { default: sodium } = await import('libsodium-wrappers');
  await sodium.ready;
  return sodium;
}
