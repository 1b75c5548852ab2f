import { useLocalization } from '@vanilla/engine'
import type { NoticeProps, WorldSettingsProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'

export type ScriptingCodingTabProps = NoticeProps & Pick<WorldSettingsProps, 'cheatsData'>

/** For the schools edition: writing code inside the world. */
export function ScriptingCodingTab(props: ScriptingCodingTabProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  return <WorldSettingsTabContainer {...props} narrationText={t('.scriptingCodingTabLabel')} />
}
