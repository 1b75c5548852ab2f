/*
 * Holds the label, icon pair, content component and telemetry name of each play screen tab in one
 * record keyed by tab. The telemetry names are then drawn out of that record into a map of their
 * own with the same keys. Since the record is typed over `PlayScreenTabs`, a new member of that
 * enum won't compile until it has an entry here.
 */
import type { TranslateKey } from '@pallix/localization'
import { mapValues } from 'es-toolkit'
import type { ComponentType, ReactElement } from 'react'
import { IllustrativeMenuIcon } from '../../components/IllustrativeMenuIcon'
import { PlayScreenTabs } from '../../helper/playScreen'
import serverIcon from '../../images/play/UI_Menu_ServerTab.png'
import vantalsIcon from '../../images/play/UI_Menu_VantalsTab.png'
import { AllWorldsTab } from './AllWorldsTab'
import { ServersTab } from './ServersTab'
import { VantalsTab } from './VantalsTab'
import { WORLD_ICON } from './worldIcon'

interface TabDetails {
  name: (t: TranslateKey, worldCount: number) => string
  icons: { selected: ReactElement; unselected: ReactElement }
  content: ComponentType
  /** What telemetry calls the tab's button. */
  telemetry: string
}

/**
 * Called while the record is built, so each tab keeps the same two elements for as long as the
 * module lives.
 */
const iconsOf = (picture: string) => ({
  selected: <IllustrativeMenuIcon iconSrc={picture} selected />,
  unselected: <IllustrativeMenuIcon iconSrc={picture} selected={false} />,
})

/** All that the play screen knows of its tabs, in the order in which they show. */
export const tabDetails: Record<PlayScreenTabs, TabDetails> = {
  [PlayScreenTabs.All]: {
    // Translations take their values as text: a count of 3 goes in as '3'. The other two labels
    // ignore the count.
    name: (t, worldCount) => t('.allWorlds', [String(worldCount)]),
    icons: iconsOf(WORLD_ICON),
    content: AllWorldsTab,
    telemetry: 'AllWorldsTab',
  },
  [PlayScreenTabs.Vantals]: {
    name: (t) => t('.vantals'),
    icons: iconsOf(vantalsIcon),
    content: VantalsTab,
    telemetry: 'VantalsTab',
  },
  [PlayScreenTabs.Servers]: {
    name: (t) => t('.servers'),
    icons: iconsOf(serverIcon),
    content: ServersTab,
    telemetry: 'ServersTab',
  },
}

export const TabBarTelemetryEventNames: Record<string, string> = mapValues(
  tabDetails,
  ({ telemetry }) => telemetry,
)
