/** Who played when on a hosted server. */
export function TimelineTab() {
  return null
}
