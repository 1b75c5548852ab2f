/*
 * Lets the player pick a slot on a server and then hands the world over to it. `useSlotsQuery`
 * supplies the loading and failure states, a click goes to `select`, and the state from
 * `useSelectSlot` drives the modals until the slot is selected. `useHandOver` watches for that
 * state, places the world and has the screen show its loading overlay meanwhile. If the creation
 * fails, the overlay gives way to the slots and the player can pick again.
 */
import { useLocalization } from '@pallix/localization'
import { Narration } from '@pallix/narrator'
import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import { GlassPane, Grid, InputLegend, NavigationBarLayout, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { createNewWorldFacet, vantalSlotsFacet } from '@vanilla/engine'
import { LoadingOverlay } from '../../components/LoadingOverlay'
import { MountWhile } from '../../components/MountWhile'
import { VantalsCannotContactVantalsErrorModal } from '../../components/VantalsErrorModals'
import { VantalsActivatingSlotModal } from '../../components/VantalsLoadingModals'
import { VantalsEmptyMessage } from '../../components/VantalsEmptyMessage'
import { usePlaceWorld } from '../../hooks'
import { SelectSlotState, useSelectSlot } from './useSelectSlot'
import { useSlotsQuery, useVantalId } from './useSlotsQuery'
import { VantalSlotsGrid } from './VantalSlotsGrid'
import { VantalSlotsSectionList } from './VantalSlotsSectionList'
import { VantalsPreviewReplaceWorldModal } from './VantalsPreviewReplaceWorldModal'

const { SELECTING_SLOT, SLOT_SELECTED } = SelectSlotState

/** The place that a world gets on a preview server. A world that is there already makes way for it. */
export function ChooseSlotRoute() {
  const { t } = useLocalization('ChooseSlotRoute')
  const { goBack } = useRouterAPI()
  const query = useSlotsQuery()
  const { state, select, reset } = useSelectSlot()
  const isPlaced = useHandOver(state, reset)

  const header = useFacetMap(
    ({ selectedVantalName }) => t('.chooseSlotHeader', [selectedVantalName]),
    [t],
    [useSharedFacet(vantalSlotsFacet)],
  )
  const narration = useFacetMap((header) => t('.screen', [header]), [t], [header])
  // Loading during a selection must not bring the overlay, because the modals of the selection sit
  // in the part that it replaces. Loading true with `SELECTING_SLOT` therefore gives false, while
  // `isPlaced` gives true in any state.
  const isLoading = useFacetMap(
    (isLoading, state, isPlaced) => isPlaced || (isLoading && state !== SELECTING_SLOT),
    [],
    [query.isLoading, state, isPlaced],
  )
  // Both halves hang on the same facet, so the overlay and the screen take turns. The failure
  // message replaces the slots alone; the navigation bar stays.
  return (
    <GlassPane>
      <Mount when={isLoading}>
        <LoadingOverlay onBack={goBack} />
      </Mount>
      <Mount when={isLoading} condition={false}>
        <Narration text={narration} interruptible={false} />
        <NavigationBarLayout
          onBackButton={goBack}
          backButtonHint={t('.backHint')}
          center={<Typography type="header5A">{header}</Typography>}
          gamepadAlias="choose-slote-route"
          footer={<InputLegend.Space />}
        >
          <Grid>
            <Grid.Row fullHeight>
              <Mount when={query.hasFailed} condition={false}>
                <Grid.Column wideSize={12} narrowSize={8}>
                  <Spacing size={2} />
                  <Slots onItemClick={select} />
                </Grid.Column>
              </Mount>
              <Mount when={query.hasFailed}>
                <VantalsEmptyMessage
                  title={t('.noSlotsErrorTitle')}
                  text={t('.noSlotsErrorMessage')}
                  button={{
                    text: t('.noSlotsErrorButton'),
                    inputLegend: t('.select'),
                    onClick: query.tryAgain,
                  }}
                />
              </Mount>
            </Grid.Row>
          </Grid>
        </NavigationBarLayout>
        <SelectionModals state={state} reset={reset} />
      </Mount>
    </GlassPane>
  )
}

function Slots({ onItemClick }: { onItemClick: (index: number) => void }) {
  // Both layouts get the same handler, and the selection's state lives in `ChooseSlotRoute`, so a
  // change of width does not lose it.
  const isNarrow = useIsWindowNarrowFacet(70)
  return (
    <>
      <Mount when={isNarrow}>
        <VantalSlotsSectionList onItemClick={onItemClick} />
      </Mount>
      <Mount when={isNarrow} condition={false}>
        <VantalSlotsGrid onItemClick={onItemClick} />
      </Mount>
    </>
  )
}

/** Gives the world to the server as soon as its slot is the active one. True while the world is on its way. */
function useHandOver(state: Facet<SelectSlotState>, reset: () => void): Facet<boolean> {
  const { isPlaced, setIsPlaced, place } = usePlaceWorld()
  // Whether the route is active is among the inputs, so a slot selected while another screen lies
  // on top is handed over when this one is active again, if it is still selected then.
  useFacetEffect(
    (isActive, state, vantalId) => {
      // What follows would take a notice away unread.
      if (!isActive || state !== SLOT_SELECTED) return
      // Comes before `place`: as long as the state is `SLOT_SELECTED`, another run of this effect
      // would place the world again.
      reset()
      place(vantalId)
    },
    [reset, place],
    [useRouteIsActive(), state, useVantalId()],
  )
  const creation = useSharedFacet(createNewWorldFacet)
  // The screen of the new world says what went wrong, and here the player can choose again.
  useFacetEffect(
    (creation) => {
      // Null and undefined both mean no error here, so even an error code of 0 would count as one.
      if (creation.createOnVantalsError != null) setIsPlaced(false)
    },
    [setIsPlaced],
    [creation],
  )
  // With `isPlaced` true and an error already there, this is false in the same step and need not
  // wait for the effect above to clear the flag.
  return useFacetMap(
    // What fails at once is no reason to take the places away, and the focus with them.
    (isPlaced, creation) => isPlaced && creation.createOnVantalsError == null,
    [],
    [isPlaced, creation],
  )
}

interface SelectionModalsProps {
  state: Facet<SelectSlotState>
  reset: () => void
}

/** What the game asks about the chosen slot, or is busy with, or could not do. */
function SelectionModals({ state, reset }: SelectionModalsProps) {
  const slots = useSharedFacet(vantalSlotsFacet)
  const isAsking = useFacetMap(
    ({ isShowingConfirmationModal }) => isShowingConfirmationModal,
    [],
    [slots],
  )
  // Looks at the flag once more at the press, so that no confirmation is sent when the game has
  // stopped asking.
  const confirm = useFacetCallback(
    (slots) => () => slots.isShowingConfirmationModal && slots.confirm(),
    [],
    [slots],
  )
  // While a slot is being selected, the question and the activation notice exclude each other. The
  // failure modal hangs on the game's record instead of `state`, so it can show outside
  // `SELECTING_SLOT` too. All three are given `reset` for closing.
  return (
    <>
      <Mount when={state} condition={SELECTING_SLOT}>
        <Mount when={isAsking}>
          <VantalsPreviewReplaceWorldModal.Component onConfirm={confirm} onClose={reset} />
        </Mount>
        <Mount when={isAsking} condition={false}>
          <VantalsActivatingSlotModal onClickClose={reset} />
        </Mount>
      </Mount>
      <MountWhile
        game={vantalSlotsFacet}
        holds={({ didFailToActivateSlot }) => didFailToActivateSlot}
      >
        <VantalsCannotContactVantalsErrorModal.Component onClickClose={reset} />
      </MountWhile>
    </>
  )
}
