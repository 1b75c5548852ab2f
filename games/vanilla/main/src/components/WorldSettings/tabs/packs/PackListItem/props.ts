import type { Facet } from '@pallix/vessa'
import type { ResourcePack } from '@vanilla/engine'
import type { DraggableRowOptions } from './useDraggableRow'

export interface ActivePackProps extends DraggableRowOptions {
  pack: Facet<ResourcePack>
  /** For the place of the row in its list, which is spoken. */
  containerListLength?: Facet<number>
  /** The pack that shows its description. */
  expandedPackId: Facet<string | false>
  onExpand: (id: string) => void
  removable?: boolean
  activatable?: boolean
  /** The world uses the pack: it can have settings, and everything wrong with it matters. */
  canShowSettingsButton?: boolean
  showTechnicalDetailsLink?: boolean
}
