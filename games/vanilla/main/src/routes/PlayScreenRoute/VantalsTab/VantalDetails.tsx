/*
 * Stacks everything about one server inside the colours of the service: a warning, the picture,
 * the way into the world, further actions and the description. All the parts take the same
 * `vantal` facet and derive what they need from it, so none passes results to another. The error
 * modal sits beside the box and depends on the game's joiner state instead, appearing while the
 * last join result is something other than `Ok`.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { SemanticTokensProvider, useSemanticColors } from '@pallix/semantic-tokens'
import { Banner } from '@pallix/ui'
import { Panel, PanelDescription, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, NO_VALUE, useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import { JoinVantalWorldResult, networkWorldJoinerFacet } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { JoinVantalsErrorModal } from '../../../components/JoinVantalsErrorModal'
import { MountWhile } from '../../../components/MountWhile'
import { InformationPanel } from './InformationPanel'
import styles from './VantalDetails.module.css'
import { getVantalWarningState, type VantalDetailsProps, type VantalProps } from './vantals'
import { VantalsActionsPanel } from './VantalsActionsPanel'
import { VantalThumbnail } from './VantalThumbnail'

/** One hosted server: its state, the way into its world, and what else can be done with it. */
export const VantalDetails = ({ vantal, onLeave }: VantalDetailsProps) => (
  <SemanticTokensProvider collection={vantalsCollection}>
    <Box>
      <WarningBanner vantal={vantal} />
      <VantalThumbnail vantal={vantal} />
      <InformationPanel vantal={vantal} />
      <VantalsActionsPanel vantal={vantal} onLeave={onLeave} />
      <Description vantal={vantal} />
    </Box>
    <MountWhile
      game={networkWorldJoinerFacet}
      holds={({ joinVantalResult }) => (joinVantalResult ?? Ok) !== Ok}
    >
      <JoinVantalsErrorModal.Component
        worldId={useFacetMap(({ world }) => String(world.id), [], [vantal])}
      />
    </MountWhile>
  </SemanticTokensProvider>
)

/**
 * `Ok` is read inside `holds`, which runs after this module has been evaluated, so it may be
 * declared below the component. A join result that is null or undefined counts as `Ok` there,
 * which keeps the modal away before any attempt has been made.
 */
const { Ok } = JoinVantalWorldResult

/** A component of its own, so that its colours are those of the service. */
function Box({ children }: { children: ReactNode }) {
  const { background, border } = useSemanticColors('neutral80')
  return <div className={clsx(styles.box, background.base, border.base)}>{children}</div>
}

/**
 * The keys are warning states. Any state besides 'no-warning' needs an entry here, since
 * `WarningBanner` takes its role and text apart without checking that it found one.
 */
const banners = {
  expired: { role: 'destructiveTint', text: '.bannerExpired' },
  closed: { role: 'destructiveTint', text: '.bannerClosed' },
  full: { role: 'noticeTint', text: '.bannerFull' },
} as const

function WarningBanner({ vantal }: VantalProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  // Unwrapped into a plain value because the state decides which banner is rendered, or whether
  // there is one. Until the facet has a value nothing is shown, so no banner flashes up by
  // mistake.
  const warning = useFacetUnwrap(useFacetMap(getVantalWarningState, [], [vantal]))
  if (warning === NO_VALUE || warning === 'no-warning') return null
  const { role, text } = banners[warning]
  return (
    <Banner role={role}>
      <Banner.Text>{t(text)}</Banner.Text>
    </Banner>
  )
}

function Description({ vantal }: VantalProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  // Only null and undefined become '-', and that dash counts as text, so the panel is shown for
  // them. A description that is present but empty stays empty, and the `Boolean` test then leaves
  // the whole panel out.
  const description = useFacetMap(({ world }) => world.description ?? '-', [], [vantal])
  return (
    <Mount when={useFacetMap(Boolean, [], [description])}>
      <Panel
        role="neutral80"
        focusable
        narrationText={useFacetMap(
          (description) => joinNarration(t('.vantalsDescription'), description),
          [t],
          [description],
        )}
      >
        <PanelLabel>{t('.vantalsDescription')}</PanelLabel>
        <Spacing size={2} />
        <PanelDescription>{description}</PanelDescription>
      </Panel>
    </Mount>
  )
}
