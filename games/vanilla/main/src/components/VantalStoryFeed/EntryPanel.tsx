import { useIsLocaleRtl } from '@pallix/localization'
import { NarratedPanel, type NarratedPanelProps } from '@vanilla/ui'

const stay = () => true

/**
 * What an entry says, one stop for those who listen. Nothing stands beside it at its end, and from there
 * the focus would jump up to the tabs.
 */
export const EntryPanel = (props: NarratedPanelProps) => (
  <NarratedPanel {...props} {...(useIsLocaleRtl() ? { onLeft: stay } : { onRight: stay })} />
)
