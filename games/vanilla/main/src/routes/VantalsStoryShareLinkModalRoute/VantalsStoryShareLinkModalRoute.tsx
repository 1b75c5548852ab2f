import { ButtonType, Landmark, LandmarkShortcut, pressBeside } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalActionsFacet, vantalDataFacet } from '@vanilla/engine'
import { useRef } from 'react'
import { VantalsSomethingWentWrongErrorModal } from '../../components/VantalsErrorModals'
import { VantalsStoryContactingVantalsLoadingModal } from '../../components/VantalsLoadingModals'
import { vantalStoryEntryPath } from '../../helper/paths'
import { useActOnce, useInitialiseVantal } from '../../hooks'
import { VantalsStoryShareLinkModal } from './VantalsStoryShareLinkModal'
import styles from './VantalsStoryShareLinkModalRoute.module.css'

/** The game opens this when the player has followed a link to the stories of a hosted server. */
export function VantalsStoryShareLinkModalRoute() {
  const { goBack, replace } = useRouterAPI()
  const isNamed = useInitialiseVantal()
  const question = VantalsStoryShareLinkModal.useModal(true)
  const actOnce = useActOnce()

  const modal = useFacetMap(
    (isActive, isNamed, { isVantalWorldValid, isFetchingVantalWorld }, isAsking) => {
      // Before that, the game speaks of the last server.
      if (!isActive || !isNamed) return undefined
      if (!isVantalWorldValid) return isFetchingVantalWorld ? 'loading' : 'failed'
      return isAsking && !isFetchingVantalWorld ? 'question' : undefined
    },
    [],
    [useRouteIsActive(), isNamed, useSharedFacet(vantalDataFacet), question.isVisible],
  )
  // Joining is the game's from here on. It shows what comes next; this screen stays, empty.
  const playNow = useFacetCallback(
    (actions) => () => {
      actions.joinVantalFromInvite()
      question.hide()
    },
    [question.hide],
    [useSharedFacet(vantalActionsFacet)],
  )
  const openStories = useFacetCallback(
    ({ vantalId }) =>
      () => {
        question.hide()
        replace(vantalStoryEntryPath('feed', vantalId))
      },
    [question.hide, replace],
    [useRouteParams<{ vantalId?: string }>()],
  )
  return (
    <>
      <Mount when={modal} condition="loading">
        <VantalsStoryContactingVantalsLoadingModal onClickClose={goBack} />
      </Mount>
      <Mount when={modal} condition="failed">
        <VantalsSomethingWentWrongErrorModal.Component onClickClose={goBack} />
      </Mount>
      <Mount when={modal} condition="question">
        <VantalsStoryShareLinkModal.Component
          playNow={() => actOnce(playNow)}
          openStories={() => actOnce(openStories)}
        />
      </Mount>
      <Mount when={question.isVisible} condition={false}>
        <WayBack onClick={goBack} />
      </Mount>
    </>
  )
}

/**
 * Takes the focus, for buttons act only from where that is, and the empty screen has no other place.
 * Whoever has no B presses anywhere.
 */
function WayBack({ onClick }: { onClick: () => void }) {
  const { t } = useLocalization('TitleBar.Buttons.Back')
  const ref = useRef<HTMLDivElement>(null)
  return (
    <div
      ref={ref}
      className={styles.wayBack}
      onClick={(event: MouseEvent) => pressBeside(event, onClick)}
    >
      <Landmark containerRef={ref} shouldBindFocus>
        <LandmarkShortcut
          options={{ button: ButtonType.B, inputLegend: t('.inputLegend') }}
          onClick={onClick}
        />
      </Landmark>
    </div>
  )
}
