import { sendAgain, useFacetCallback, useSharedFacet, type SharedFacet } from '@pallix/vessa'

/**
 * Closes a dialog that stands for as long as the game keeps something: the game forgets that, and the dialog
 * goes with the press, not with the game's next news. `clear` has to do the same at every call: it is remembered.
 * `shownBy` is the record that the dialog follows, where that isn't the one with the method.
 */
export function useClear<T>(
  game: SharedFacet<T>,
  clear: (record: T) => void,
  shownBy: SharedFacet<unknown> = game,
): () => void {
  const shown = useSharedFacet(shownBy)
  return useFacetCallback(
    (record) => () => {
      clear(record)
      sendAgain([shown])
    },
    [shown],
    [useSharedFacet(game)],
  )
}
