/*
 * Puts the props of the general tab together from the shared ones, so that their types have one
 * source; generatorType is added here as a facet.
 */
import type { Facet } from '@pallix/vessa'
import type { GeneratorType } from '@vanilla/engine'
import type { HardcoreProps, NoticeProps, WorldSettingsProps } from '../../props'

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
