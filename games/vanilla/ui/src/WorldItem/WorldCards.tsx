import { useIsFocusInputGamepad, useIsLastInputPointer } from '@pallix/device-information'
import { ButtonType, LandmarkShortcut, useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  type Facet,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { createContext, useContext, useMemo, useRef, type ReactNode, type Ref } from 'react'
import styles from './WorldItem.module.css'

interface FocusedCard {
  /** Absent where the world can't be edited. */
  edit: (() => void) | undefined
  /** While the edit button has the focus: the card's main area, where it goes when the button does. */
  mainNodeId?: number
}

interface Cards {
  isGamepadInHand: Facet<boolean>
  /** Each card tells when the focus comes to one of its parts, and when it leaves the edit button. */
  follow: (card: FocusedCard) => void
}

const CardsContext = createContext<Cards | undefined>(undefined)

export function useWorldCards(): Cards {
  const cards = useContext(CardsContext)
  if (cards === undefined) throw new Error('A world card stands inside WorldCards')
  return cards
}

interface WorldCardsProps {
  className?: string
  innerRef?: Ref<HTMLDivElement>
  children?: ReactNode
}

/**
 * What the cards of a block have in common, once for all of them: whether their edit buttons show, and the
 * gamepad's X for the one that has the focus. Stands alone in a focus group.
 */
export function WorldCards({ className, innerRef, children }: WorldCardsProps) {
  const { t } = useLocalization('WorldCard')
  const setFocusedId = useSetFocusedId()
  // Who takes up the mouse after the gamepad needs the buttons back.
  const isGamepadInHand = useFacetMap(
    (isGamepad, isPointer) => isGamepad && !isPointer,
    [],
    [useIsFocusInputGamepad(), useIsLastInputPointer()],
  )
  const focused = useRef<FocusedCard>()
  const [canEdit, setCanEdit] = useFacetState(false)
  const leaveHiddenButton = useFacetCallback(
    (isGamepadInHand) => () => {
      const mainNodeId = focused.current?.mainNodeId
      if (isGamepadInHand && mainNodeId !== undefined) setFocusedId(mainNodeId)
    },
    [setFocusedId],
    [isGamepadInHand],
  )
  useFacetEffect(() => void leaveHiddenButton(), [leaveHiddenButton], [isGamepadInHand])
  const cards = useMemo(
    () => ({
      isGamepadInHand,
      follow: (card: FocusedCard) => {
        focused.current = card
        setCanEdit(card.edit !== undefined)
        // Who has edited a world comes back to the button, and may hold the gamepad by now.
        leaveHiddenButton()
      },
    }),
    [isGamepadInHand, setCanEdit, leaveHiddenButton],
  )
  return (
    <CardsContext.Provider value={cards}>
      <fast-div
        ref={innerRef}
        className={useFacetMap(
          (isGamepadInHand) => clsx(className, isGamepadInHand && styles.withoutEditButtons),
          [className],
          [isGamepadInHand],
        )}
      >
        {children}
      </fast-div>
      <LandmarkShortcut
        options={useFacetMap(
          (isGamepadInHand, canEdit) => ({
            button: ButtonType.X,
            disabled: !isGamepadInHand || !canEdit,
            inputLegend: t('.edit'),
          }),
          [t],
          [isGamepadInHand, canEdit],
        )}
        onClick={() => focused.current?.edit?.()}
      />
    </CardsContext.Provider>
  )
}
