import { useEffect } from 'react'

const EXTENSION_LENGTH = '.css'.length

/** Turns the page to the text direction, by the attribute of the document and the style sheet. */
export function useLangDirection(isRtl: boolean): void {
  useEffect(() => {
    const link = document.querySelector('link[rel="stylesheet"]')
    if (!link) {
      console.error('No stylesheet link tag found, RTL is not applied')
      return
    }
    const address = link.getAttribute('href')
    if (!address) {
      console.error('Something wrong with style attribute, RTL is not applied')
      return
    }

    const name = address.slice(0, -EXTENSION_LENGTH).replace('.rtl', '')
    if (isRtl) document.documentElement.setAttribute('dir', 'rtl')
    else document.documentElement.removeAttribute('dir')
    link.setAttribute('href', `${name}${isRtl ? '.rtl' : ''}${address.slice(-EXTENSION_LENGTH)}`)
  }, [isRtl])
}
