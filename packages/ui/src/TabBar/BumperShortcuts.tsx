/*
 * Binds the two bumpers to the neighbours of the selected tab and draws their icons while the
 * focus input is a gamepad. A press runs `step`, which looks up the selected tab in the list and
 * asks for the one beside it through `requestChange`, marked as a shortcut. Both bumpers share one
 * `disabled` facet, which is true while a modal is visible or something is dragged.
 */
import { useIsFocusInputGamepad } from '@pallix/device-information'
import { useIsUserDragging } from '@pallix/dnd'
import { ButtonType, LandmarkShortcut } from '@pallix/gamepad-visual'
import { createStaticFacet, Mount, useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import { ButtonIcon } from '../ButtonIcon'
import { useIsAnyModalVisible } from '../Modal'
import type { TabBarItem } from './Tab'
import styles from './TabBar.module.css'

interface BumperShortcutsProps {
  tabs: Facet<readonly TabBarItem[]>
  selectedValue: Facet<string>
  requestChange: (value: string, usingGamepadShortcut: boolean) => void
}

/**
 * Stands in where `useIsUserDragging` gives no facet; as a constant it stays the same one across
 * renders.
 */
const notDragging = createStaticFacet(false)

/** Lets the bumpers go to the tab before and the tab after, and shows so to whoever has them. */
export function BumperShortcuts({ tabs, selectedValue, requestChange }: BumperShortcutsProps) {
  const disabled = useFacetMap(
    (isModalVisible, isDragging) => isModalVisible || isDragging,
    [],
    [useIsAnyModalVisible(), useIsUserDragging() ?? notDragging],
  )
  const step = useFacetCallback(
    (tabs, selectedValue) => (distance: -1 | 1) => {
      // This is -1 when no tab has the selected value. The right bumper then leads to index 0, the
      // first tab, and the left one to -2, where there is none.
      const position = tabs.findIndex(({ value }) => value === selectedValue)
      // There is no wrapping round: from the last of three tabs, 2 + 1 is 3, which is undefined,
      // and nothing is asked for.
      const target = tabs[position + distance]
      if (target) requestChange(target.value, true)
    },
    [requestChange],
    [tabs, selectedValue],
  )
  return (
    <>
      <Bumper button={ButtonType.LEFT_BUMPER} disabled={disabled} onPress={() => step(-1)} />
      <Bumper button={ButtonType.RIGHT_BUMPER} disabled={disabled} onPress={() => step(1)} />
      <Mount when={useIsFocusInputGamepad()}>
        <div className={styles.hints}>
          <ButtonIcon.Gamepad button={ButtonType.LEFT_BUMPER} />
          <ButtonIcon.Gamepad button={ButtonType.RIGHT_BUMPER} />
        </div>
      </Mount>
    </>
  )
}

interface BumperProps {
  button: ButtonType
  disabled: Facet<boolean>
  onPress: () => void
}

function Bumper({ button, disabled, onPress }: BumperProps) {
  const options = useFacetMap((disabled) => ({ button, disabled }), [button], [disabled])
  return <LandmarkShortcut options={options} onClick={onPress} />
}
