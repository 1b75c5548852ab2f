import { useLocalization } from '@pallix/localization'
import { Narration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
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
import { createNewWorldFacet, vantalSlotsFacet, vantalWorldUploaderFacet } from '@vanilla/engine'
import { LoadingOverlay } from '../../components/LoadingOverlay'
import { MountWhile } from '../../components/MountWhile'
import { VantalsCannotContactVantalsErrorModal } from '../../components/VantalsErrorModals'
import { VantalsActivatingSlotModal } from '../../components/VantalsLoadingModals'
import { VantalsEmptyMessage } from '../../components/VantalsEmptyMessage'
import { useIsEditingWorld } from '../../hooks'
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
  usePlaceWorld(state, reset)

  const header = useFacetMap(
    ({ selectedVantalName }) => t('.chooseSlotHeader', [selectedVantalName]),
    [t],
    [useSharedFacet(vantalSlotsFacet)],
  )
  const narration = useFacetMap((header) => t('.screen', [header]), [t], [header])
  const isLoading = useFacetMap(
    (isLoading, state) => isLoading && state !== SELECTING_SLOT,
    [],
    [query.isLoading, state],
  )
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

/** Gives the world to the server as soon as its slot is the active one. */
function usePlaceWorld(state: Facet<SelectSlotState>, reset: () => void) {
  useFacetEffect(
    (state, vantalId, isEditing, uploader, creation) => {
      if (state !== SLOT_SELECTED) return
      reset()
      if (isEditing) uploader.setPreviewVantalForUpload(vantalId)
      else creation.createWorldOnPreviewVantal(vantalId)
    },
    [reset],
    [
      state,
      useVantalId(),
      useIsEditingWorld(),
      useSharedFacet(vantalWorldUploaderFacet),
      useSharedFacet(createNewWorldFacet),
    ],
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
  const confirm = useFacetCallback(
    (slots) => () => slots.isShowingConfirmationModal && slots.confirm(),
    [],
    [slots],
  )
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
