import { NARRATION_SEPARATOR } from './narrationTree'

/** What one marked element says, with the words around it. */
export interface NarrationDataItem {
  text: string
  before?: string
  as?: string
  after?: string
}

/** Gathers the words of all elements inside that carry `data-narrate`, in document order. */
export function collectNarrationDataAttributes(element: Element): NarrationDataItem[] {
  return Array.from(element.querySelectorAll('[data-narrate]'), (marked) => {
    const item: NarrationDataItem = {
      text: marked.getAttribute('data-narrate') || marked.textContent || '',
    }
    for (const place of ['before', 'as', 'after'] as const) {
      const words = marked.getAttribute(`data-narrate-${place}`)
      if (words) item[place] = words
    }
    return item
  })
}

export function serializeNarrationDataAttributes(items: NarrationDataItem[]): string {
  const words: string[] = []
  for (const { before, text, as, after } of items) {
    for (const part of [before, text, as, after]) if (part !== undefined) words.push(part)
  }
  return words.join(NARRATION_SEPARATOR)
}
