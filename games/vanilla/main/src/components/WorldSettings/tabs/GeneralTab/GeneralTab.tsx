import type { Facet } from '@pallix/vessa'
import { useLocalization, type GeneratorType } from '@vanilla/engine'
import type { HardcoreProps, NoticeProps, WorldSettingsProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'

export type GeneralTabProps = NoticeProps &
  HardcoreProps &
  Pick<
    WorldSettingsProps,
    | 'generalData'
    | 'worldSummary'
    | 'isUsingTemplate'
    | 'onMakeWorldInfinite'
    | 'onDuplicateWorld'
    | 'onDeleteWorld'
    | 'onExportWorld'
    | 'onOptOut'
  > & { generatorType: Facet<GeneratorType> }

/** The name of the world, how it is played, and what else can be done with it. */
export function GeneralTab(props: GeneralTabProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  return <WorldSettingsTabContainer {...props} narrationText={t('.generalTabLabel')} />
}
