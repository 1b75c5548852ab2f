import { PointerBlocker } from '@pallix/dnd'
import { useLocalization } from '@pallix/localization'
import { Mount, useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import { VanillaScreenLayout } from '@vanilla/ui'
import { useRef } from 'react'
import { SCREEN_CONTENT, SIDE_MENU } from './constants'
import { useWorldMode } from './contexts'
import { Prompt } from './modals'
import type { WorldSettingsProps } from './props'
import { WorldSettings } from './WorldSettings'

const screens = {
  create: { analyticsId: 'CreateNewWorld', tools: ['create-test-world'] },
  edit: { analyticsId: 'Edit', tools: [] },
} as const

/** The screen with all settings of a world, for making one and for changing one. */
export function WorldSettingsWrapper(latestProps: WorldSettingsProps) {
  const props = useSteadyFunctions(latestProps)
  const { t } = useLocalization('CreateNewWorld')
  const mode = useWorldMode()
  const { analyticsId, tools } = screens[mode]
  const isBackDisabled = useFacetUnwrap(props.backButtonDisabled) === true
  const title = useFacetMap(
    (isEditorWorld) =>
      t(mode === 'edit' ? '.editTitle' : isEditorWorld ? '.editor.title' : '.title'),
    [t, mode],
    [props.isEditorWorld],
  )
  return (
    <Mount when={props.renderPage}>
      <PointerBlocker>
        <VanillaScreenLayout
          title={title}
          onBack={props.backButtonCallback}
          disableBackButton={isBackDisabled}
          gamepadAlias={SCREEN_CONTENT}
          delegateByAlias={SIDE_MENU}
          screenAnalyticsId={analyticsId}
          debugDrawer={tools}
        >
          {() => <WorldSettings {...props} />}
        </VanillaScreenLayout>
      </PointerBlocker>
      <Prompt />
    </Mount>
  )
}

/**
 * The same props with functions that never become others. The routes' own are new with each language,
 * as they tell the player of what they do, and the tabs would begin anew while somebody types.
 */
function useSteadyFunctions(props: WorldSettingsProps): WorldSettingsProps {
  const latest = useRef<Record<string, unknown>>({})
  latest.current = { ...props }
  const steady = useRef<Record<string, unknown>>({}).current
  for (const [name, prop] of Object.entries(latest.current)) {
    if (typeof prop !== 'function') continue
    steady[name] ??= (...parameters: unknown[]) =>
      (latest.current[name] as (...parameters: unknown[]) => unknown)(...parameters)
  }
  return { ...props, ...steady }
}
