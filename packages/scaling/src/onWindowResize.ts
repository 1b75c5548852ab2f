/** Calls back after each resize of the window, until the returned function is called. */
export function onWindowResize(callback: () => unknown): () => void {
  // The event stays out of the call, which takes no arguments.
  const listener = () => void callback()
  window.addEventListener('resize', listener)
  return () => window.removeEventListener('resize', listener)
}
