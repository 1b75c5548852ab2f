/*
 * Shows when the world was last saved, next to two buttons: stories for everybody, then options
 * for owners or leaving for guests. The buttons only start things. Stories pushes a route, options
 * opens a modal held by the button itself, and leaving hands the world to `onLeave`, so the caller
 * decides what follows. Together with the main button of the information panel they form the three
 * siblings that the narration counts.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Button, Typography } from '@pallix/ui'
import { Icon, IconEnter, type IconProps } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap } from '@pallix/vessa'
import { useButtonTelemetry } from '@vanilla/ui'
import { vantalStoryEntryPath } from '../../../helper/paths'
import { SplitPanel } from './SplitPanel'
import type { VantalDetailsProps, VantalProps } from './vantals'
import { VantalSettingsModalMenu } from './VantalSettingsModalMenu'

/** When the player was there last, and what there is to do besides playing. */
export function VantalsActionsPanel({ vantal, onLeave }: VantalDetailsProps) {
  const { t, f } = useLocalization('PlayScreen.vantalsTab')
  const { dimmer } = useSemanticVariants()
  // Loose equality catches both null and undefined, which become '-'. A time of 0 is not treated
  // as missing and goes to the formatter.
  const lastPlayed = useFacetMap(
    ({ world }) => (world.lastSaved == null ? '-' : f.formatDate(world.lastSaved)),
    [f],
    [vantal],
  )
  // Mapped to a facet of its own for the two mounts below, which are opposites of each other.
  // Since only one of the two buttons is there at a time, both can be announced as the third of
  // three.
  const isOwner = useFacetMap(({ isOwner }) => isOwner, [], [vantal])
  return (
    <SplitPanel
      narrationText={useFacetMap(
        (lastPlayed) => joinNarration(t('.lastPlayed'), lastPlayed),
        [t],
        [lastPlayed],
      )}
      right={
        <>
          <StoriesButton vantal={vantal} />
          <Spacing size={2} />
          <Mount when={isOwner}>
            <OptionsButton vantal={vantal} />
          </Mount>
          <Mount when={isOwner} condition={false}>
            <LeaveButton vantal={vantal} onLeave={onLeave} />
          </Mount>
        </>
      }
    >
      <Typography type="body">{t('.lastPlayed')}</Typography>
      <Spacing size={1} />
      <Typography type="captionShort" variant={dimmer}>
        {lastPlayed}
      </Typography>
    </SplitPanel>
  )
}

/**
 * The fixed role and size come after the spread, so they win over whatever the button passes to
 * its icon. Being defined outside `StoriesButton`, the component keeps its identity between
 * renders, and React doesn't remount the icon each time.
 */
const StoriesIcon = (props: IconProps) => (
  <Icon.VantalsStories {...props} role="inherit" width={24} height={24} />
)

function StoriesButton({ vantal }: VantalProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.narration')
  const { push } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  const open = useFacetCallback(
    ({ world }) =>
      () => {
        // One string serves the telemetry and the route, so the reported id is the one that is
        // opened.
        const vantalId = String(world.id)
        reportButton({ screen: 'VantalsTabContent', button: 'Stories', details: { vantalId } })
        push(vantalStoryEntryPath('feed', vantalId))
      },
    [reportButton, push],
    [vantal],
  )
  return (
    <Button
      linebreak
      delayedClick
      // In a narrow window the label needs the room.
      Icon={useWindowBreakpoint() === 'narrow' ? undefined : StoriesIcon}
      inputLegend={t('.vantalsStories')}
      narrationSuffix={narrate('.buttonSiblings', ['2', '3'])}
      onClick={open}
    >
      {t('.vantalsStories')}
    </Button>
  )
}

function OptionsButton({ vantal }: VantalProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.narration')
  // The handle ties three things together: `show` on the button, `isVisible` on the mount and
  // `hide` as the menu's `onClose`. The menu doesn't exist until it is asked for, and it calls
  // `hide` itself when an item is chosen.
  const menu = VantalSettingsModalMenu.useModal()
  return (
    <>
      <Button
        linebreak
        delayedClick
        inputLegend={t('.options')}
        narrationSuffix={narrate('.buttonSiblings', ['3', '3'])}
        onClick={menu.show}
      >
        {t('.options')}
      </Button>
      <Mount when={menu.isVisible}>
        <VantalSettingsModalMenu.Component
          vantalId={useFacetMap(({ world }) => String(world.id), [], [vantal])}
          onClose={menu.hide}
        />
      </Mount>
    </>
  )
}

/**
 * The callback passes the whole `world`, not its id or the list entry, because that is what
 * `onLeave` takes. Nothing is ended here, so any confirmation has to come from the code behind
 * `onLeave`.
 */
function LeaveButton({ vantal, onLeave }: VantalDetailsProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.narration')
  return (
    <Button
      variant="destructive"
      linebreak
      delayedClick
      Icon={useWindowBreakpoint() === 'narrow' ? undefined : IconEnter}
      inputLegend={t('.leaveVantal')}
      narrationSuffix={joinNarration(narrate('.buttonSiblings', ['3', '3']), t('.options'))}
      onClick={useFacetCallback(
        ({ world }) =>
          () =>
            onLeave(world),
        [onLeave],
        [vantal],
      )}
    >
      {t('.leaveVantal')}
    </Button>
  )
}
