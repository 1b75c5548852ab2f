/*
 * Shows the inbox settings as switches, with buttons below them that mark messages as read or
 * delete them. The switches call toggle methods of the game and read their values back from the
 * settings facet, so no copy of a setting is held here. Storing the settings is a separate step,
 * taken when the player goes back. The buttons act on the inbox itself and do not wait for that
 * step, though deleting first goes through a dialog.
 */
import { useCallback } from 'react'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { SemanticRoleProvider, useSemanticColors } from '@pallix/semantic-tokens'
import {
  Button,
  GlassPane,
  Grid,
  InputLegend,
  NavigationBarLayout,
  SectionHeader,
  Switch,
  Typography,
} from '@pallix/ui'
import { Panel, ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { inboxSettingsSelector, inboxSharedFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { clsx } from 'clsx'
import { DeleteReadMessagesModal } from './DeleteReadMessagesModal'
import styles from './InboxSettingsRoute.module.css'

/** What the inbox takes in and counts. Leaving stores it. */
export function InboxSettingsRoute() {
  const { t } = useLocalization('InboxSettingsRoute')
  const { goBack } = useRouterAPI()
  const isDesktop = useWindowBreakpoint() === 'desktop'
  const { background, border } = useSemanticColors('neutral80')
  // One call stores all the settings together; the switches below only toggle them.
  const save = useFacetCallback(
    (inbox) => () => inbox.saveSettings(),
    [],
    [useSharedFacet(inboxSharedFacet)],
  )
  // Serves as the back handler of the layout. The save is requested before the navigation starts,
  // and its outcome is not waited for.
  const leave = useCallback(() => {
    // Nothing to save yet is no reason to stay.
    save()
    goBack()
  }, [save, goBack])
  return (
    <SemanticRoleProvider role="neutral80">
      <GlassPane>
        <NavigationBarLayout
          gamepadAlias="inbox-settings-route"
          delegateFocusFromMemory
          onBackButton={leave}
          center={<Typography type="header5A">{t('.title')}</Typography>}
          narrationText={t('.title')}
          footer={<InputLegend.Space extraSpace={<Spacing size={1} />} />}
        >
          <ScrollView delegateFocusFromMemory>
            <Grid nonFullScreen>
              {isDesktop && <Spacing size={2} />}
              <Grid.Row>
                <Grid.Column wideSize={1} narrowSize={1} />
                <Grid.Column wideSize={10} narrowSize={6}>
                  <Spacing size={2} />
                  <div className={clsx(styles.box, background.base, border.base)}>
                    <Settings />
                    <ReadMessages />
                  </div>
                  <Spacing size={2} />
                </Grid.Column>
              </Grid.Row>
            </Grid>
          </ScrollView>
        </NavigationBarLayout>
      </GlassPane>
    </SemanticRoleProvider>
  )
}

/**
 * Both facets are fetched once and shared by the handlers and the displayed values. The values are
 * mapped by hooks inside the JSX, so a switch cannot be put behind a condition as it stands: the
 * order of hooks would change between renders.
 */
function Settings() {
  const { t } = useLocalization('InboxSettingsRoute')
  const inbox = useSharedFacet(inboxSharedFacet)
  const settings = useSharedFacet(inboxSettingsSelector)
  // Takes the whole inbox rather than just its settings, because the list of invites has to be
  // loaded again as well.
  const toggleOnlyFriendInvites = useFacetCallback(
    (inbox) => () => {
      // The toggle has to come before the reload. The other way round, the invites would be
      // fetched under the old choice.
      inbox.settings.toggleOnlyFriendInvites()
      inbox.reloadInvites()
    },
    [],
    [inbox],
  )
  // The handler ignores whatever the switch passes to it and lets the game flip its own value. The
  // switch then shows what the settings facet reports.
  const toggleMessageBadges = useFacetCallback(
    (settings) => () => settings.toggleMessageBadges(),
    [],
    [settings],
  )
  const toggleInvitesBadges = useFacetCallback(
    (settings) => () => settings.toggleInvitesBadges(),
    [],
    [settings],
  )
  return (
    <>
      <Switch
        title={t('.onlyShowFriends')}
        value={useFacetMap((settings) => settings.showOnlyFriendInvites, [], [settings])}
        onChange={toggleOnlyFriendInvites}
      />
      <SectionHeader title={t('.categories')} description={t('.categoriesDescription')} />
      <Switch
        title={t('.showMessages')}
        value={useFacetMap((settings) => settings.showMessageBadges, [], [settings])}
        onChange={toggleMessageBadges}
      />
      <Switch
        title={t('.showInvites')}
        value={useFacetMap((settings) => settings.showInvitesBadges, [], [settings])}
        onChange={toggleInvitesBadges}
      />
    </>
  )
}

function ReadMessages() {
  const { t } = useLocalization('InboxSettingsRoute')
  const reportButton = useButtonTelemetry()
  // Holds whether the dialog is open. The delete button only calls show; hide goes to the dialog
  // as onClose, so confirming and cancelling both end there.
  const question = DeleteReadMessagesModal.useModal()
  // Runs at the press without a question, unlike the deletion beside it.
  const markAllRead = useFacetCallback(
    (inbox) => () => {
      inbox.markAllRead()
      reportButton({ screen: 'Inbox', button: 'MarkAllRead' })
    },
    [reportButton],
    [useSharedFacet(inboxSharedFacet)],
  )
  return (
    <Panel>
      <Button inputLegend={t('.markAllRead')} onClick={markAllRead}>
        {t('.markAllRead')}
      </Button>
      <Spacing size={2} />
      <Button
        variant="destructive"
        linebreak
        inputLegend={t('.deleteAllRead')}
        onClick={question.show}
      >
        {t('.deleteAllRead')}
      </Button>
      <Mount when={question.isVisible}>
        <DeleteReadMessagesModal.Component onClose={question.hide} />
      </Mount>
    </Panel>
  )
}
