/*
 * Lays out the advanced settings of a world inside the common frame for tabs. Facets decide which
 * sections are mounted: a header for editor worlds, and a choice of generator where one is
 * allowed. The seed and the default fields follow in every case. All sections get the same
 * advancedData facet and read or write the settings through it, so they share no other state. The
 * exported tab can be replaced as a whole, and carries its frame and two of its sections as
 * properties for reuse.
 */
import { overridable } from '@pallix/component-override'
import { DeferredMount } from '@pallix/deferred-mount'
import { SectionHeader } from '@pallix/ui'
import { Mount, useFacetMap } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import type { ReactNode } from 'react'
import { HardcoreModeMessageTab } from '../../../Notifications'
import { useWorldMode } from '../../contexts'
import type { HardcoreProps, NoticeProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'
import { DefaultFields } from './DefaultFields'
import { GeneratorTypeDropdown, useCanChooseGenerator } from './GeneratorTypeDropdown'
import type { AdvancedTabProps } from './props'
import { WorldSeedField } from './WorldSeedField'

/** How the world is made, and its finer rules. */
function AdvancedTabInternal(props: AdvancedTabProps) {
  const { t } = useLocalization('CreateNewWorld.advanced')
  const { advancedData, isEditorWorld } = props
  // The condition for the generator dropdown is also used, turned round, for the flat world switch
  // in DefaultFields, so the two are never offered together. A change to one must keep the other
  // in step.
  return (
    <Wrapper {...props}>
      <Mount when={isEditorWorld}>
        <DeferredMount>
          <SectionHeader title={t('.projectHeader')} description={t('.projectDescription')} />
        </DeferredMount>
      </Mount>
      <Mount when={useCanChooseGenerator(isEditorWorld)}>
        <DeferredMount>
          <GeneratorTypeDropdown advancedData={advancedData} />
        </DeferredMount>
      </Mount>
      <DeferredMount>
        <WorldSeedField
          advancedData={advancedData}
          isEditorWorld={isEditorWorld}
          onSeedValueChange={props.onSeedValueChange}
          isSeedChangeLocked={props.isSeedChangeLocked}
          showSeedTemplates
        />
      </DeferredMount>
      <DefaultFields
        advancedData={advancedData}
        isUsingTemplate={props.isUsingTemplate}
        isLockedTemplate={props.isLockedTemplate}
        achievementsDisabledMessages={props.achievementsDisabledMessages}
        isEditorWorld={isEditorWorld}
        isHardcoreMode={props.isHardcoreMode}
      />
    </Wrapper>
  )
}

/** The frame of the tab, with its name and what it has to say. */
function Wrapper({ children, ...props }: NoticeProps & HardcoreProps & { children: ReactNode }) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  const isCreating = useWorldMode() === 'create'
  // The message belongs to creation only: a hardcore world that is being edited gives undefined,
  // just like one that is not hardcore. isCreating is a plain value and not a facet, so it has to
  // stand among the dependencies for the mapping to follow it.
  const messageTab = useFacetMap(
    (isHardcore) => (isHardcore && isCreating ? HardcoreModeMessageTab.ADVANCED_TAB : undefined),
    [isCreating],
    [props.isHardcoreMode],
  )
  return (
    <WorldSettingsTabContainer
      {...props}
      narrationText={t('.advancedTabLabel')}
      hardcoreModeMessageTab={messageTab}
    >
      {children}
    </WorldSettingsTabContainer>
  )
}

/** Whoever replaces the tab can build another one from its parts. */
export const AdvancedTab = overridable(
  Object.assign(AdvancedTabInternal, { Wrapper, DefaultFields, WorldSeedField }),
)
