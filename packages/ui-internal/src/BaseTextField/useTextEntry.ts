import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrateText } from '@pallix/narrator'
import { useFacetEffect, useFacetLayoutEffect, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import {
  createTextEntry,
  type Surroundings,
  type TextElement,
  type TextEntryCallbacks,
} from './createTextEntry'
import { useInputChangesOverride } from './inputChangesOverride'
import { inputChangesToNarration } from './inputChangesToNarration'
import { useKeyboardEventCallbacks } from './keyboardCallbacks'

/** Ties a field to the game's text entry, to its owner's value and to what is read aloud. */
export function useTextEntry(
  callbacks: TextEntryCallbacks,
  value: FacetProp<string | undefined>,
  label: FacetProp<string>,
  isDisabled: boolean,
) {
  const { t } = useLocalization('BaseTextField')
  const { narrateText, preventNarrateText } = useNarrateText()
  const keyboard = useKeyboardEventCallbacks()

  const input = useRef<TextElement>(null)
  const latest = useRef<Surroundings>(null as unknown as Surroundings) // filled right below
  latest.current = {
    callbacks,
    inputChangesOverride: useInputChangesOverride(),
    narrateEdit(text, change) {
      const narration = inputChangesToNarration(text, change, t)
      preventNarrateText()
      if (narration) narrateText(narration)
    },
  }
  const [entry] = useState(() => createTextEntry(input, latest))

  useLayoutEffect(() => {
    if (isDisabled) entry.onDisabled()
  }, [entry, isDisabled])
  // Never bound to the element: the view would take each edit for a change from outside, and lose
  // sight of the caret in a long text.
  useFacetLayoutEffect(
    (value) => entry.takeValue(value),
    [entry, isDisabled],
    [useFacetWrap(value)],
  )

  useEffect(() => {
    if (!keyboard) return
    const stops = [
      keyboard.changedCB(entry.onEdited),
      keyboard.tabbedCB(entry.onTabbed),
      keyboard.submittedCB(entry.dismiss),
      keyboard.dismissedCB(entry.dismiss),
    ]
    return () => stops.forEach((stop) => stop())
  }, [keyboard, entry])

  const hasGreeted = useRef(false)
  useFacetEffect(
    (isEditing, label) => {
      if (isEditing && !hasGreeted.current) {
        // The hint begins with the name, and some fields have none.
        narrateText(joinNarration(t('.selected'), label && t('.hint', [label])))
      }
      hasGreeted.current = isEditing
    },
    [t, narrateText],
    [entry.isEditing, useFacetWrap(label)],
  )

  return { ...entry, input, t }
}
