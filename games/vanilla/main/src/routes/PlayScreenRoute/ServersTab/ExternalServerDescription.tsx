/*
 * Shows the details of a server that the player added, one panel for each field, followed by a
 * button that leads to the edit screen. The panels take their text from useServerDetails, while
 * the button takes the id from the shared details facet.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrationEnabled } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Button, Typography } from '@pallix/ui'
import { Panel, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { networkWorldDetailsSharedFacet } from '@vanilla/engine'
import { clsx } from 'clsx'
import { editServerPath } from '../../../helper/paths'
import styles from './ServersTab.module.css'
import { useServerDetails } from './useServerDetails'

/**
 * Each entry is both a property of the server and a key of the localized labels, so a new one
 * needs both. Their order here is the order on the screen.
 */
const fields = ['name', 'address', 'port'] as const

/** What the player has entered about a server of their own, and the way to change it. */
export function ExternalServerDescription() {
  const { neutral80 } = useSemanticColors()
  return (
    <div className={clsx(styles.block, neutral80.border.base)}>
      {fields.map((field) => (
        <DeferredMount key={field}>
          <ServerDetailsItem field={field} />
        </DeferredMount>
      ))}
      <EditBar />
    </div>
  )
}

function ServerDetailsItem({ field }: { field: (typeof fields)[number] }) {
  const { t } = useLocalization('PlayScreen.serverTab.externalServerDetails')
  const label = t(`.${field}`)
  // String makes one kind of text out of all fields, so a port 25000 becomes "25000". The field is
  // a dependency because the selector reads it.
  const text = useServerDetails((server) => String(server[field]), [field])
  // There is nothing to press on this panel, so it takes focus just while narration is enabled.
  // The label is spoken before the value, although it stands below it on the screen.
  return (
    <Panel
      role="neutral80"
      focusable={useNarrationEnabled()}
      narrationText={useFacetMap((text) => joinNarration(label, text), [label], [text])}
    >
      <PanelLabel>{text}</PanelLabel>
      <Typography type="captionShort" variant={useSemanticVariants().dimmer}>
        {label}
      </Typography>
    </Panel>
  )
}

function EditBar() {
  const { t } = useLocalization('PlayScreen.serverTab.externalServerDetails')
  const { push } = useRouterAPI()
  // The id is taken from the details facet through the callback, so the path follows the server
  // whose details are held there.
  const edit = useFacetCallback(
    ({ networkDetails }) =>
      () =>
        push(editServerPath(networkDetails.id)),
    [push],
    [useSharedFacet(networkWorldDetailsSharedFacet)],
  )
  return (
    <Panel role="neutral80">
      <Button inputLegend={t('.editButton')} narrationSuffix={t('.editBtnHint')} onClick={edit}>
        {t('.editButton')}
      </Button>
      <Spacing size={1} />
    </Panel>
  )
}
