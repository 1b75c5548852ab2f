/** The posts of a hosted server, a page at a time. */
export function StoryFeedTab() {
  return null
}
