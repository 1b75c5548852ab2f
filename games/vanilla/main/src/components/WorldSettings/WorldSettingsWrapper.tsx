import { PointerBlocker } from '@pallix/dnd'
import { useLocalization } from '@pallix/localization'
import { Mount, useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import { VanillaScreenLayout } from '@vanilla/ui'
import { SCREEN_CONTENT, SIDE_MENU } from './constants'
import { useWorldMode } from './contexts'
import { Prompt } from './modals'
import type { WorldSettingsProps } from './props'
import { WorldSettings } from './WorldSettings'

const screens = {
  create: { analyticsId: 'CreateNewWorld', tools: ['create-test-world'] },
  edit: { analyticsId: 'Edit', tools: [] },
}

/** The screen with all settings of a world, for making one and for changing one. */
export function WorldSettingsWrapper(props: WorldSettingsProps) {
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
