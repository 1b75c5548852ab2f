/*
 * Works out which number a control has on the story screen and how many there are, for the
 * narrator to read. The count is made anew from the story's text and picture whenever they change,
 * since these decide which buttons exist or can be used.
 */
import { useLocalization } from '@pallix/localization'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { vantalPersistentDataFacet } from '@vanilla/engine'

type Control = 'add' | 'change' | 'remove' | 'text' | 'post' | 'cancel'

/** A control's place among those that can be used now, as it is spoken. */
export function useEnumeration(control: Control): Facet<string> {
  const { t } = useLocalization('VantalsNewStoryRoute')
  return useFacetMap(
    ({ postInProgressBody: text, storyScreenshotSelectionFilePath: picture }) => {
      // The order has to match the screen. A picture without text gives change, remove, text, post
      // and cancel, so the text is 3 of 5; an empty story gives add, text and cancel, where it is
      // 2 of 3.
      const controls: Control[] = [
        ...(picture ? (['change', 'remove'] as const) : (['add'] as const)),
        'text',
        ...(text || picture ? (['post'] as const) : []),
        'cancel',
      ]
      // indexOf gives -1 for a control that isn't in the list, which becomes 0 here and means that
      // no position is spoken.
      const position = controls.indexOf(control) + 1
      return position > 0 ? t('.enumeration', [String(position), String(controls.length)]) : ''
    },
    [t, control],
    [useSharedFacet(vantalPersistentDataFacet)],
  )
}
