import { createContext, useContext, useEffect, useMemo, useRef } from 'react'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import {
  createFacetContext,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useFacetWrap,
  type FacetProp,
} from '@pallix/vessa'

/**
 * What a dialog says is put together from the texts of its parts. Each part takes an id when it
 * mounts, so the texts stand in the order of the parts, and the first is the dialog's title. A part
 * that leaves keeps its text there.
 */
interface ModalNarration {
  getId: () => number
  set: (id: number, text: string | false) => void
}

export const ModalNarrationApi = createContext<ModalNarration>({ getId: () => 0, set: () => {} })
export const ModalTitleText = createFacetContext('')
export const ModalBodyText = createFacetContext('')

export const useModalNarrationApi = () => useContext(ModalNarrationApi)
export const useModalTitleText = () => useContext(ModalTitleText)
export const useModalBodyText = () => useContext(ModalBodyText)

export function useModalNarration(typeHint: string | undefined) {
  const { t } = useLocalization('Modal')
  const nextId = useRef(0)
  const [texts, setTexts] = useFacetState<string[]>([])

  const api = useMemo<ModalNarration>(
    () => ({
      getId: () => nextId.current++,
      set: (id, text) =>
        setTexts((texts) => {
          texts[id] = text || ''
          return texts
        }),
    }),
    [setTexts],
  )
  const titleText = useFacetMap((texts) => texts[0] ?? '', [], [texts])
  const bodyText = useFacetMap(
    (texts) => joinNarration(...texts.filter(Boolean).slice(1)),
    [],
    [texts],
  )
  const contextText = useFacetMap(
    (texts) => {
      const [title, ...others] = texts.filter(Boolean)
      return joinNarration(title, t('.narrationModalComponentType'), typeHint, ...others)
    },
    [t, typeHint],
    [texts],
  )
  return { api, titleText, bodyText, contextText }
}

/**
 * Adds a text to what the dialog around says. Changes that follow the last one taken within the
 * threshold are left out, so that a running progress does not talk all the time.
 */
export function useSetModalNarrationText(
  text: FacetProp<string | false | undefined>,
  throttleThresholdMs = 0,
) {
  const { getId, set } = useModalNarrationApi()
  const id = useRef<number>()
  const lastSet = useRef(-Infinity)

  // An effect can run again, but a part has one place.
  useEffect(() => {
    id.current ??= getId()
  }, [getId])

  useFacetEffect(
    (text) => {
      const now = Date.now()
      if (id.current === undefined || now - lastSet.current < throttleThresholdMs) return
      lastSet.current = now
      set(id.current, text || false)
    },
    [set, throttleThresholdMs],
    [useFacetWrap(text)],
  )
}
