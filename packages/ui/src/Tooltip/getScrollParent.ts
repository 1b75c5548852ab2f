/** The element whose scrolling moves the node: itself, one around it, or the page. */
export function getScrollParent(node: Node | null): Element | null {
  for (let element = node; element instanceof Element; element = element.parentNode) {
    const { overflowY } = getComputedStyle(element)
    const scrolls = overflowY !== 'visible' && overflowY !== 'hidden'
    if (scrolls && element.scrollHeight >= element.clientHeight) return element
  }
  return node instanceof Element ? document.body : null
}
