/*
 * Takes a link from the player and joins the server it stands for. The text is kept as typed in
 * one facet, and the invite code is derived from it for useJoinVantal, which hands back the join
 * action, its progress and its error. The error feeds the banner and the narration, while a
 * running join puts a spinner over the screen. After a success useJoinVantal itself notifies the
 * player and goes back, so nothing here handles that case.
 */
import { useLocalization } from '@pallix/localization'
import { SemanticTokensProvider, useSemanticColors } from '@pallix/semantic-tokens'
import { Button, Grid, InputLegend, PanelButton } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useFacetState, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { WebBrowserLink } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import { ProgressSpinnerModal, useButtonTelemetry, VanillaScreenLayout } from '@vanilla/ui'
import { clsx } from 'clsx'
import { VanillaTextField } from '../../components/VanillaTextField'
import { useOpenLink } from '../../hooks'
import {
  JoinVantalsServerError,
  JoinVantalsServerErrorNarrationContext,
} from './JoinVantalsServerError'
import styles from './JoinVantalsServerRoute.module.css'
import { SCREEN_ANALYTICS_ID, useJoinVantal } from './useJoinVantal'

/**
 * Makes the player a member of somebody's hosted server, by the link that its owner has sent. The game
 * still shows a screen of its own at this path.
 */
export function JoinVantalsServerRoute() {
  const { t } = useLocalization('JoinVantalsServer')
  // Holds the text untouched, so that the field shows exactly what was typed while only the
  // derived code is shortened.
  const [link, setLink] = useFacetState('')
  // Follows each change of the link. For 'host/join/AbC' the last slash is at 9, so the slice
  // starts at 10 and gives 'AbC'. For a bare 'AbC' lastIndexOf gives -1, the slice starts at 0 and
  // the whole text is the code.
  const inviteCode = useFacetMap(FilterLinkString, [], [link])
  // The success text is translated here and passed in ready-made, as the hook has no translations
  // of its own.
  const { join, progress, error } = useJoinVantal(inviteCode, t('.successSnackbar'))
  return (
    <>
      <VanillaScreenLayout
        title={t('.title')}
        screenAnalyticsId={SCREEN_ANALYTICS_ID}
        gamepadAlias="join-vantals-server"
      >
        {() => (
          <JoinVantalsServerErrorNarrationContext error={error}>
            <Grid>
              <JoinVantalsServerError error={error} />
              <Grid.Row fullHeight>
                <Grid.Column wideSize={1} narrowSize={0} />
                <Grid.Column wideSize={10} narrowSize={8}>
                  <ScrollView delegateFocusFromMemory>
                    <Spacing size={2} />
                    <LinkForm link={link} onChange={setLink} onJoin={join} />
                    <Spacing size={2} />
                    <InputLegend.Space />
                  </ScrollView>
                </Grid.Column>
                <Grid.Column wideSize={1} narrowSize={0} />
              </Grid.Row>
            </Grid>
          </JoinVantalsServerErrorNarrationContext>
        )}
      </VanillaScreenLayout>
      <Mount when={progress} condition={FacetTaskState.RUNNING}>
        <ProgressSpinnerModal.Component title={t('.verifyingLinkModalTitle')} />
      </Mount>
    </>
  )
}

/** The game wants only the last part of a link. Somebody may also have been told just that. */
const FilterLinkString = (link: string): string => link.slice(link.lastIndexOf('/') + 1)

/**
 * The link is the text as typed, not the code. onJoin takes no argument because the join is
 * already bound to the code's facet.
 */
interface LinkFormProps {
  link: Facet<string>
  onChange: (link: string) => void
  onJoin: () => Promise<void>
}

/**
 * Keeps no state: the field shows the link it is given and reports changes upwards. Joining is
 * disabled while the field is empty. The form does not judge whether a text is a good link; a
 * refusal by the game comes back through the error of the route. The promise of onJoin is dropped
 * on purpose with void, since the button has no use for it.
 */
function LinkForm({ link, onChange, onJoin }: LinkFormProps) {
  const { t } = useLocalization('JoinVantalsServer')
  const { border } = useSemanticColors('neutral')
  return (
    <div className={clsx(styles.form, border.base)}>
      <VanillaTextField
        label={t('.inputLabel')}
        description={t('.inputDescription')}
        placeholder={t('.inputPlaceholder')}
        value={link}
        onChange={onChange}
      />
      <SemanticTokensProvider collection={vantalsCollection}>
        <PanelButton
          buttons={
            <>
              <Button
                horizontal
                Icon={IconExternalLink}
                inputLegend={t('.helpButtonLabel')}
                onClick={useOnHelpClick()}
              >
                {t('.helpButtonLabel')}
              </Button>
              <PanelButton.ButtonSpacing />
              <Button
                variant="primary"
                horizontal
                inputLegend={t('.joinButtonLabel')}
                disabled={useFacetMap((link) => link === '', [], [link])}
                onClick={() => void onJoin()}
              >
                {t('.joinButtonLabel')}
              </Button>
            </>
          }
        />
      </SemanticTokensProvider>
    </div>
  )
}

/**
 * A hook that returns the handler. It is therefore called during render, in the JSX, and it is the
 * returned function that runs at the press.
 */
function useOnHelpClick() {
  const reportButton = useButtonTelemetry()
  const openHelp = useOpenLink(WebBrowserLink.JoinVantalHelpPage)
  return () => {
    // Reported before the help page opens, while the player is still on this screen.
    reportButton({ screen: SCREEN_ANALYTICS_ID, button: 'Help' })
    openHelp()
  }
}
