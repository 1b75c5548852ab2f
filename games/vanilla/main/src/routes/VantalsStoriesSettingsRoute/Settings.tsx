/*
 * Lays out the settings in one scrolling column: a personal switch for everybody, the server's
 * switches for its owner, and the way to opt out at the end. The route passes in how far the
 * fetching has come, and the scroll view shows itself as loading until that is Success. The
 * switches take no values from here. Each is given the name of a field to read and of the action
 * that changes it, and finds both in the shared facets.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Grid, InputLegend, SectionHeader } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import { FetchStatus } from '@vanilla/engine'
import { clsx } from 'clsx'
import { useIsVantalOwner } from '../../hooks'
import { OptOutPanel } from './OptOutPanel'
import styles from './Settings.module.css'
import { SettingSwitch } from './SettingSwitch'

/**
 * The status is handed in, not read from the settings facet, because the route turns it into Idle
 * while the record belongs to another server.
 */
export interface SettingsProps {
  /** How far they have come. */
  status: Facet<FetchStatus>
}

export function Settings({ status }: SettingsProps) {
  const { background, border } = useSemanticColors('neutral')
  // Anything but Success counts as loading, Idle and the failures included. The route mounts this
  // component only while it sees no trouble, so messages about failures are its task.
  const isLoading = useFacetMap((status) => status !== FetchStatus.Success, [], [status])
  return (
    <Grid.Row fullHeight>
      <Grid.Column wideSize={12} narrowSize={8}>
        <ScrollView floating loading={isLoading} delegateFocusFromMemory>
          <Spacing size={4} />
          <div className={clsx(styles.box, background.base, border.base)}>
            <PersonalSettings />
            <Mount when={useIsVantalOwner()}>
              <ServerSettings />
            </Mount>
          </div>
          <OptOutPanel />
          <InputLegend.Space />
        </ScrollView>
      </Grid.Column>
    </Grid.Row>
  )
}

/**
 * The field and its setter are separate props because one cannot be built from the other:
 * vantalNotificationsStatus is changed by setVantalNotificationStatus, without the s. A wrong pair
 * would show one setting and change another.
 */
function PersonalSettings() {
  const { t } = useLocalization('VantalsStories.settings')
  // Whether the player is the owner arrives as a facet, so the header can change while the screen
  // is open.
  const header = useFacetMap(
    (isOwner) => (isOwner ? t('.personalSettings.header') : t('.personalSettings.member.header')),
    [t],
    [useIsVantalOwner()],
  )
  const description = t('.personalSettings.description')
  return (
    <NarrationContext text={joinNarration(t('.personalSettings.member.header'), description)}>
      <SectionHeader title={header} description={description} />
      <SettingSwitch
        title={t('.personalSettings.badgeNotifSwitch.title')}
        description={t('.personalSettings.badgeNotifSwitch.description')}
        field="vantalNotificationsStatus"
        setter="setVantalNotificationStatus"
      />
    </NarrationContext>
  )
}

/**
 * Mounted for the owner alone, as these three switches decide for the whole server. They write to
 * the same record as the personal one, and all four are sent together when the player leaves.
 */
function ServerSettings() {
  const { t } = useLocalization('VantalsStories.settings')
  const description = t('.vantalWideSettings.description')
  return (
    <NarrationContext text={joinNarration(t('.vantalWideSettings.member.header'), description)}>
      <SectionHeader title={t('.vantalWideSettings.header')} description={description} />
      <SettingSwitch
        title={t('.vantalWideSettings.vantalEvents.title')}
        description={t('.vantalWideSettings.vantalEvents.description')}
        field="vantalEventsStatus"
        setter="setVantalEventsStatus"
      />
      <SettingSwitch
        title={t('.vantalWideSettings.storyCoordinates.title')}
        description={t('.vantalWideSettings.storyCoordinates.description')}
        field="vantalCoordinatesStatus"
        setter="setVantalCoordinatesStatus"
      />
      <SettingSwitch
        title={t('.vantalWideSettings.playerTimeline.title')}
        description={t('.vantalWideSettings.playerTimeline.description')}
        field="vantalTimelineStatus"
        setter="setVantalTimelineStatus"
      />
    </NarrationContext>
  )
}
