/*
 * Shows two switches in one tab, for the code builder and for command blocks. They draw on
 * different sources: the first on a shared selector of the engine, the second on cheatsData from
 * the props. Only the second can be disabled here.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { Switch } from '@pallix/ui'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { scriptingCodingSettingsSelector, useLocalization } from '@vanilla/engine'
import type { NoticeProps, WorldSettingsProps } from '../../props'
import { useSetting } from '../../useSetting'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'

export type ScriptingCodingTabProps = NoticeProps & Pick<WorldSettingsProps, 'cheatsData'>

/** For the schools edition: writing code inside the world. */
export function ScriptingCodingTab(props: ScriptingCodingTabProps) {
  // Three translators are needed, because the command block texts live in the cheats namespace and
  // the tab's name in that of the side menu.
  const { t } = useLocalization('CreateNewWorld.scriptingCoding')
  const { t: tCheats } = useLocalization('CreateNewWorld.cheats')
  const { t: tMenu } = useLocalization('CreateNewWorldSideMenu')
  const { cheatsData, isLockedTemplate } = props
  // This setting has a shared facet of its own, so it is not among the props.
  const [hasCodeBuilder, setHasCodeBuilder] = useSetting(
    useSharedFacet(scriptingCodingSettingsSelector),
    'codeBuilderEnabled',
  )
  const [hasCommandBlocks, setHasCommandBlocks] = useSetting(cheatsData, 'commandBlocks')
  // Command blocks need cheats and an unlocked template: with cheats on and the template locked
  // the result is true, and with cheats off it is true whatever the lock says. This only disables
  // the switch; the stored commandBlocks value is left alone.
  const areCommandsDisabled = useFacetMap(
    ({ cheatsEnabled }, isLocked) => !cheatsEnabled || isLocked,
    [],
    [cheatsData, isLockedTemplate],
  )
  return (
    <WorldSettingsTabContainer {...props} narrationText={tMenu('.scriptingCodingTabLabel')}>
      <NarrationContext
        text={joinNarration(t('.settingsTitle'), t('.narrationComponentTypeSectionHeader'))}
      >
        <DeferredMount>
          <Switch
            title={t('.codeBuilderTitle')}
            description={t('.codeBuilderDescription')}
            value={hasCodeBuilder}
            onChange={setHasCodeBuilder}
          />
        </DeferredMount>
        <DeferredMount>
          <Switch
            title={tCheats('.commandBlocksTitle')}
            description={tCheats('.commandBlocksDescription')}
            value={hasCommandBlocks}
            onChange={setHasCommandBlocks}
            disabled={areCommandsDisabled}
            disabledNarrationSuffix={tCheats('.settingDisabledHint')}
          />
        </DeferredMount>
      </NarrationContext>
    </WorldSettingsTabContainer>
  )
}
