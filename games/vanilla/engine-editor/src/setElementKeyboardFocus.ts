/** An element can take the keyboard's focus only while it has a tab index. */
export function setElementKeyboardFocus(el: HTMLElement, focused: boolean): void {
  if (focused) {
    el.setAttribute('tabIndex', '0')
    el.focus()
  } else {
    el.blur()
    el.removeAttribute('tabIndex')
  }
}
