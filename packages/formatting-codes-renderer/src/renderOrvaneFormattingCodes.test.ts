// @vitest-environment jsdom
import { describe, expect, it } from 'vitest'
import { renderOrvaneFormattingCodes } from '.'

/** Each node as its text, coloured ones with their code's text colour in front. */
function draw(text: string): string[] {
  const root = document.createElement('p')
  renderOrvaneFormattingCodes(text, root)
  return Array.from(root.childNodes, (node) =>
    node instanceof HTMLElement ? `${node.style.color} ${node.textContent}` : `${node.textContent}`,
  )
}

describe('renderOrvaneFormattingCodes', () => {
  it.each([
    ['plain', ['plain']],
    ['', ['']],
    ['§cRed §rplain', ['rgb(255, 85, 85) Red ', 'plain']],
    ['§c§9x', ['rgb(85, 85, 255) x']],
    ['§lBo§old', ['Bold']],
    ['§a§r§l§o', []],
    // No codes: unknown letters, upper case, a sign at the end.
    ['a§zb§C§', ['a§zb§C§']],
    ['§cconstructor§r fell', ['rgb(255, 85, 85) constructor', ' fell']],
    ['a§§cb', ['a§', 'rgb(255, 85, 85) b']],
    // Hidden text: through colours, up to the reset, a second time too.
    ['ab§kcd§ref', ['ab..', 'ef']],
    ['§kab§9cd', ['..', 'rgb(85, 85, 255) ..']],
    ['§lab§kcd', ['ab..']],
    ['a§kbc§kde§rf', ['a....', 'f']],
    ['§k', ['']],
  ])('draws %j', (text, nodes) => {
    expect(draw(text)).toEqual(nodes)
  })

  it('takes away its own nodes only', () => {
    const root = document.createElement('p')
    root.textContent = 'before '
    const clean = renderOrvaneFormattingCodes('one §atwo', root)
    renderOrvaneFormattingCodes('§bthree', root)
    clean()
    expect(root.textContent).toBe('before three')
  })

  it('gives coloured text its shadow', () => {
    const root = document.createElement('p')
    renderOrvaneFormattingCodes('§gx', root)
    expect(root.querySelector('span')?.style.textShadow).toContain('0.2rem 0.2rem 0rem')
  })
})
