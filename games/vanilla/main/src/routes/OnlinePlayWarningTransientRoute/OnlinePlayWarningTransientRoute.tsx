/*
 * Warns the player before online play, and on agreement notes it and starts the join. The type in
 * the route's parameters decides twice, once for the texts and once for the kind of join, and the
 * two choices are made separately. Going back notes nothing and joins nothing.
 */
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { Typography } from '@pallix/typography'
import { Button } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { NetworkWorldType, useLocalization } from '@vanilla/engine'
import { TransientScreenLayout } from '@vanilla/ui'
import { networkWorldTypeToTabName } from '../../helper/playScreen'
import { useJoinServer, useJoinVantalWorldCallback, useNoteAgreementToPlay } from '../../hooks'
import styles from './OnlinePlayWarningTransientRoute.module.css'

/**
 * Ties the scroll view's initial focus to the proceed button; both have to use the same alias.
 */
const GAMEPAD_ALIAS = 'online-play-warning-proceed-button'
/**
 * The type parameter is compared with these names, so a path to this route has to carry what
 * networkWorldTypeToTabName gives and not the enum's value.
 */
const EXTERNAL = networkWorldTypeToTabName(NetworkWorldType.External)
const VANTAL = networkWorldTypeToTabName(NetworkWorldType.Vantal)

interface Params {
  type: string
  /** Without one the server is the one whose details are loaded. */
  id?: string
}

/** Stands between a join button and the join, until the player has agreed once. */
export function OnlinePlayWarningTransientRoute() {
  const { t } = useLocalization('PlayScreen.onlinePlayWarning')
  const { goBack } = useRouterAPI()
  const params = useRouteParams<Params>()
  // Header and body are facets mapped from the parameters. They are used both on the page and,
  // joined, as the narration, so the spoken text matches the shown one.
  const header = useFacetMap(({ type }) => t(textsOf(type).header), [t], [params])
  const body = useFacetMap(({ type }) => t(textsOf(type).body), [t], [params])
  const proceed = useProceed()
  return (
    <TransientScreenLayout.Root
      title={t('.title')}
      gamepadAlias="online-play-transient-route"
      screenAnalyticsId="online-play-warning"
      className={styles.box}
    >
      {/* Focus begins on the answer: who listens hears first what they agree to. */}
      <NarrationContext text={useFacetMap(joinNarration, [], [header, body])}>
        <ScrollView delegateFocusByAlias={GAMEPAD_ALIAS}>
          <TransientScreenLayout.Body className={styles.body}>
            <Typography type="body">{header}</Typography>
            <Spacing size={3} />
            <Typography type="captionLong">{body}</Typography>
          </TransientScreenLayout.Body>
          <TransientScreenLayout.Footer>
            <Button horizontal onClick={goBack} inputLegend={t('.back')}>
              {t('.back')}
            </Button>
            <Spacing size={3} />
            <Button
              horizontal
              variant="primary"
              gamepadAlias={GAMEPAD_ALIAS}
              waitsToBeRead
              onClick={proceed}
              inputLegend={t('.proceed')}
            >
              {t('.proceed')}
            </Button>
          </TransientScreenLayout.Footer>
        </ScrollView>
      </NarrationContext>
    </TransientScreenLayout.Root>
  )
}

const externalTexts = { header: '.external.header', body: '.external.body' }
const thirdPartyTexts = { header: '.thirdParty.header', body: '.thirdParty.body' }
/**
 * Only external servers have their own texts. A type equal to VANTAL gets the third-party texts
 * too, although useProceed treats it as a case of its own.
 */
const textsOf = (type: string) => (type === EXTERNAL ? externalTexts : thirdPartyTexts)

/** Remembers that the player has agreed, then joins. The game shows what comes next. */
function useProceed() {
  const params = useRouteParams<Params>()
  const noteAgreement = useNoteAgreementToPlay()
  // Hooks cannot depend on the type, so the functions for all three kinds of join are prepared at
  // each render and the press picks one of them.
  const { thirdParty, external } = useJoinServer()
  // The hook is given a facet of strings, so a missing id has to be replaced by a string here.
  const joinVantal = useJoinVantalWorldCallback(useFacetMap(({ id = '' }) => id, [], [params]))
  return useFacetCallback(
    ({ type, id }) =>
      () => {
        // In each branch the agreement is noted before the join starts, as the join may lead away
        // from this screen. It is noted under the kind of world that is being joined.
        if (type === EXTERNAL) {
          noteAgreement(NetworkWorldType.External)
          external(id)
        } else if (type === VANTAL) {
          noteAgreement(NetworkWorldType.Vantal)
          joinVantal()
        } else {
          // This branch has no check of its own: a type that is neither EXTERNAL nor VANTAL ends
          // here, which agrees with the fallback in textsOf.
          noteAgreement(NetworkWorldType.ThirdParty)
          thirdParty()
        }
      },
    [noteAgreement, external, joinVantal, thirdParty],
    [params],
  )
}
