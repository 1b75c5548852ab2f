/*
 * Puts the tab together from two lists of worlds, the local ones and those on the LAN. If both are
 * empty, NoWorldsScreen stands alone; otherwise the banners and the button row scroll above the
 * worlds, which are drawn as a list or a grid by the chosen layout. The same navigation buttons
 * serve both cases. One of their actions can open the preview modal, whose visibility is held here
 * so that it shows over either case.
 */
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap } from '@pallix/vessa'
import { useOnWorldImportFinishClearResult } from '../ImportWorldModals'
import { useLanServerWorlds, useLocalWorlds } from '../worldLists'
import { AllWorldsBanners } from './banners'
import { ButtonHeader } from './ButtonHeader'
import { LayoutButton } from './LayoutButton'
import { useNavigationButtons } from './navigationButtons'
import { NoWorldsScreen } from './NoWorldsScreen'
import { ScrollViewWrapper } from './ScrollViewWrapper'
import { TemplatesNotAvailableInPreviewModal } from './TemplatesNotAvailableInPreviewModal'
import { useWorldActions } from './worldActions'
import { WorldGrid } from './WorldGrid'
import { useWorldLayout } from './worldLayout'
import { WorldList } from './WorldList'

/** Every world that the player can start or join from here, and the ways to a new one. */
export function AllWorldsTab() {
  const { data: localWorlds, isEmpty } = useLocalWorlds()
  const lanWorlds = useLanServerWorlds()
  // Both lists must be empty. With no local world but one on the LAN, this is false and the worlds
  // are shown instead of the empty screen.
  const hasNoWorlds = useFacetMap(
    (isEmpty, lanWorlds) => isEmpty && lanWorlds.length < 1,
    [],
    [isEmpty, lanWorlds],
  )
  const previewModal = TemplatesNotAvailableInPreviewModal.useModal()
  const navigationButtons = useNavigationButtons({
    templatesNotAvailableInPreview: previewModal.show,
  })
  const { isListLayout, toggleLayout } = useWorldLayout()
  useOnWorldImportFinishClearResult()
  // Gathered once and spread into either layout, so that list and grid work on the same facets and
  // actions, and a change of layout does not run these hooks anew.
  const worlds = { localWorlds, lanWorlds, actions: useWorldActions() }

  return (
    <>
      <Mount when={hasNoWorlds}>
        <NoWorldsScreen navigationButtons={navigationButtons} />
      </Mount>
      <Mount when={hasNoWorlds} condition={false}>
        <ScrollViewWrapper
          alwaysVisibleChildren={
            <>
              <AllWorldsBanners />
              <Spacing size={2} />
              <ButtonHeader
                navigationButtons={navigationButtons}
                layoutButton={<LayoutButton isListLayout={isListLayout} onClick={toggleLayout} />}
              />
              <Spacing size={2} />
            </>
          }
        >
          <Mount when={isListLayout}>
            <WorldList {...worlds} />
          </Mount>
          <Mount when={isListLayout} condition={false}>
            <WorldGrid {...worlds} />
          </Mount>
        </ScrollViewWrapper>
      </Mount>
      <Mount when={previewModal.isVisible}>
        <TemplatesNotAvailableInPreviewModal.Component onClose={previewModal.hide} />
      </Mount>
      <RenderTrackingEvent type="contentful" renderingCompleted />
    </>
  )
}
