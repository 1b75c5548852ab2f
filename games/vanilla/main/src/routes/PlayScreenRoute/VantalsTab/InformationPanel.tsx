/*
 * Shows the name, slot and tags of one server beside its main button. A single value,
 * `callToAction`, is derived from the server's warning state and ownership, then drives both
 * halves: it picks the button's label and style and decides whether the panel itself can be
 * focused. Pressing an enabled button goes through `usePlay`, which either joins the world or
 * opens the warning about online play first.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { Button } from '@pallix/ui'
import { PanelDescription, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  NO_VALUE,
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { isPreviewBuildSelector, NetworkWorldType, type VantalsListEntry } from '@vanilla/engine'
import { gameModeToLabelKey, TagWrapper, type WorldTagItem } from '@vanilla/ui'
import { onlinePlayWarningPath } from '../../../helper/paths'
import { VantalsTabFocusAlias } from '../../../helper/playScreen'
import { useHasAgreedToPlay, useJoinVantalWorldCallback } from '../../../hooks'
import { SplitPanel } from './SplitPanel'
import { getVantalWarningState, type VantalProps } from './vantals'

/** What the server is called, and the button that leads into its world. */
export function InformationPanel({ vantal }: VantalProps) {
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.narration')
  // The same tags are drawn and read aloud, so a tag that is added in `useVantalTags` is narrated
  // after the slot name without further work.
  const tags = useVantalTags(vantal)
  const callToAction = useFacetMap(getCallToAction, [], [vantal])
  return (
    <SplitPanel
      // Else nothing here would take the focus, and nobody would hear of the server.
      focusable={useFacetMap((action) => action === 'disabled-play', [], [callToAction])}
      narrationText={useFacetMap(
        ({ world }, tags) =>
          joinNarration(
            narrate('.vantalInformation'),
            world.vantalName,
            world.slotName,
            ...tags.map(({ label }) => label),
          ),
        [narrate],
        [vantal, tags],
      )}
      right={<CTAButtons vantal={vantal} callToAction={callToAction} />}
    >
      <PanelLabel>{useFacetMap(({ world }) => world.vantalName, [], [vantal])}</PanelLabel>
      <Spacing size={2} />
      <PanelDescription>
        {useFacetMap(({ world }) => world.slotName, [], [vantal])}
      </PanelDescription>
      <Spacing size={2} />
      <TagWrapper tags={tags} />
    </SplitPanel>
  )
}

/** Whose server it is, and how one plays there. */
function useVantalTags(vantal: Facet<VantalsListEntry>): Facet<WorldTagItem[]> {
  const { t } = useLocalization('VantalTag')
  // The ownership tag comes first and the game mode second, on screen as in the narration. A mode
  // without an entry in `gameModeToLabelKey` gets the label for unknown instead of a missing key.
  return useFacetMap(
    ({ isOwner, world }, isPreviewBuild) => [
      { label: t(getOwnershipKey(isOwner, isPreviewBuild)), role: 'primaryTint' },
      { label: t(gameModeToLabelKey[world.gameMode] ?? '.unknown'), role: 'neutral100' },
    ],
    [t],
    [vantal, useSharedFacet(isPreviewBuildSelector)],
  )
}

function getOwnershipKey(isOwner: boolean, isPreviewBuild: boolean) {
  if (isOwner) return isPreviewBuild ? '.previewVantalOwner' : '.vantalOwner'
  return isPreviewBuild ? '.invitedToPreviewVantal' : '.invitedToVantal'
}

/** Owners read what would let them play again; the game has no screen for it yet. */
const callsToAction = {
  play: { label: '.play', variant: 'hero' },
  renew: { label: '.renew', variant: 'primary' },
  're-open': { label: '.reOpen', variant: 'primary' },
  'disabled-play': { label: '.play', variant: 'hero' },
} as const

/**
 * Ownership matters only once there is a warning. With 'expired' an owner gets 'renew' and a guest
 * gets 'disabled-play'; with 'closed' the owner gets 're-open' and the guest again
 * 'disabled-play'. Without a warning both get 'play'.
 */
function getCallToAction(vantal: VantalsListEntry): keyof typeof callsToAction {
  const warning = getVantalWarningState(vantal)
  if (warning === 'no-warning') return 'play'
  if (!vantal.isOwner) return 'disabled-play'
  return warning === 'expired' ? 'renew' : 're-open'
}

interface CTAButtonsProps extends VantalProps {
  callToAction: Facet<keyof typeof callsToAction>
}

function CTAButtons({ vantal, callToAction }: CTAButtonsProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.narration')
  // The id is turned into a string here because both the join callback and the path of the warning
  // take it in that form. The hook has to stay above the early return below, or the number of
  // hooks would change once the action arrives.
  const play = usePlay(useFacetMap(({ world }) => String(world.id), [], [vantal]))
  const action = useFacetUnwrap(callToAction)
  if (action === NO_VALUE) return null
  const { label, variant } = callsToAction[action]
  // Of the four actions only 'play' leaves the button enabled and gives it the focus alias. The
  // others show their label on a disabled button, so whatever looks for the alias finds nothing
  // while the world can't be entered. The key makes React mount a new button when the action
  // changes instead of altering the old one.
  const canPlay = action === 'play'
  return (
    <Button
      key={action}
      variant={variant}
      linebreak
      delayedClick
      disabled={!canPlay}
      gamepadAlias={canPlay ? VantalsTabFocusAlias.VANTALS_PLAY_BUTTON : undefined}
      inputLegend={t(label)}
      narrationSuffix={narrate('.buttonSiblings', ['1', '3'])}
      onClick={play}
    >
      {t(label)}
    </Button>
  )
}

/** Joins, unless the player has yet to agree to playing with strangers. */
function usePlay(vantalId: Facet<string>) {
  const { push } = useRouterAPI()
  const join = useJoinVantalWorldCallback(vantalId)
  const hasAgreed = useHasAgreedToPlay()
  // Agreement is asked for inside the handler, at the moment of the press, and not while
  // rendering. The id travels along in the warning's path, so that screen knows which server was
  // meant.
  return useFacetCallback(
    (vantalId) => () => {
      if (hasAgreed(NetworkWorldType.Vantal)) join()
      else push(onlinePlayWarningPath(NetworkWorldType.Vantal, vantalId))
    },
    [join, push, hasAgreed],
    [vantalId],
  )
}
