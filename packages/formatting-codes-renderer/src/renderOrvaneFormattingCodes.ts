import {
  CODE_BOLD,
  CODE_ITALIC,
  CODE_RESET,
  OBFUSCATED_CODE,
  colors,
  type CodeColor,
} from './codes'

/** Text that is drawn in one piece. */
interface Run {
  text: string
  color?: CodeColor
  /** Hidden text is drawn even when nothing is left of it but the code. */
  hides?: boolean
}

/**
 * Draws a game text with its formatting codes at the end of `root`, as text nodes and coloured
 * spans. Returns a function that takes away what was added.
 */
export function renderOrvaneFormattingCodes(text: string, root: Element): () => void {
  const nodes = toRuns(text).map(toNode)
  nodes.forEach((node) => root.appendChild(node))
  return () => nodes.forEach((node) => node.parentNode?.removeChild(node))
}

function toRuns(text: string): Run[] {
  const pieces = text.split(/(§[0-9a-z])/)
  if (pieces.length === 1) return [{ text }]

  let run: Run = { text: '' }
  const runs = [run]
  let hidden = false
  for (const piece of pieces) {
    // Ordinary words must not be looked up: the table, like any record, knows "constructor".
    const color = piece.startsWith('§') ? colors[piece] : undefined
    if (color || piece === CODE_RESET) {
      if (piece === CODE_RESET) hidden = false
      run = { text: '', color }
      runs.push(run)
    } else if (piece === OBFUSCATED_CODE) {
      hidden = true
      run.hides = true
    } else if (piece !== CODE_BOLD && piece !== CODE_ITALIC) {
      // Bold and italic have no look of their own here; any other pair is no code but text.
      run.text += hidden ? '.'.repeat(piece.length) : piece
    }
  }
  return runs.filter((run) => run.text !== '' || run.hides)
}

function toNode({ text, color }: Run): Node {
  const textNode = document.createTextNode(text)
  if (!color) return textNode
  const span = document.createElement('span')
  span.style.color = color.foreground
  span.style.textShadow = `0.2rem 0.2rem 0rem ${color.background}`
  span.appendChild(textNode)
  return span
}
