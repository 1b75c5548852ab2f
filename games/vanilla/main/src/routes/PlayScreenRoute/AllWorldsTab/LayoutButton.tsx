/*
 * Draws the toggle between list and grid and tells the narrator what a press has done. The layout
 * itself is held by the caller: a press only calls onClick, and the new value comes back through
 * isListLayout, which changes icon, legend and narration.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrateText } from '@pallix/narrator'
import { IconGridWhite, IconListWhite } from '@pallix/ui-icons'
import { Pressable } from '@pallix/ui-internal'
import { Mount, useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import styles from './ButtonHeader.module.css'

export interface LayoutButtonProps {
  isListLayout: Facet<boolean>
  onClick: () => void
}

/** Shows the layout that it leads to. */
export function LayoutButton({ isListLayout, onClick }: LayoutButtonProps) {
  const { t } = useLocalization('PlayScreen.layoutButton')
  const { narrateText } = useNarrateText()
  // The layout is read before onClick changes it, so the words are chosen by the old value to
  // describe the new one. If wasList is true, the player hears '.worldsInGrid' and then
  // '.pressToList', the way back.
  const press = useFacetCallback(
    (wasList) => () => {
      onClick()
      narrateText(
        joinNarration(
          t('.toggledLayout'),
          t(wasList ? '.worldsInGrid' : '.worldsInList'),
          t(wasList ? '.pressToList' : '.pressToGrid'),
        ),
      )
    },
    [onClick, narrateText, t],
    [isListLayout],
  )
  return (
    <Pressable
      variant="neutral60"
      height={4.4}
      reflection="bevel"
      onClick={press}
      inputLegend={useFacetMap(
        (isList) => t(isList ? '.toggleGrid' : '.toggleList'),
        [t],
        [isListLayout],
      )}
      narrationText={useFacetMap(
        (isList) =>
          joinNarration(
            t(isList ? '.toggleGrid' : '.toggleList'),
            t('.componentRole'),
            t(isList ? '.toggleGridHint' : '.toggleListHint'),
          ),
        [t],
        [isListLayout],
      )}
    >
      <div className={styles.layoutIcon}>
        <Mount when={isListLayout}>
          <IconGridWhite />
        </Mount>
        <Mount when={isListLayout} condition={false}>
          <IconListWhite />
        </Mount>
      </div>
    </Pressable>
  )
}
