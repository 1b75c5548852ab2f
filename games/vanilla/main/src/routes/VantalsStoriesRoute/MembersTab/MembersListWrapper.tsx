/*
 * Puts the list of members into the grid of the tab, with or without a column for managing them.
 * The server's owner gets a narrower list beside a button; everybody else gets a wider list with
 * an empty column before it in a wide window. Nothing is drawn until it is settled which of the
 * two applies. The button opens the manage screen by a route push and then covers the tab with a
 * spinner until the route is no longer active.
 */
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { Button, Grid } from '@pallix/ui'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useFacetUnwrap,
  useSharedFacet,
} from '@pallix/vessa'
import { inGameFacet, vantalDataFacet } from '@vanilla/engine'
import { ProgressSpinnerModal } from '@vanilla/ui'
import { useRef, type ReactNode } from 'react'
import { manageMembersPath } from '../../../helper/paths'
import { useIsLayoutKnown, useIsVantalOwner } from '../../../hooks'
import type { StoriesParams } from '../tabs'
import styles from './Members.module.css'

interface MembersListWrapperProps {
  /** The list. */
  children: ReactNode
}

/** Where the list of members stands: for the server's owner beside the way to manage them. */
export function MembersListWrapper({ children }: MembersListWrapperProps) {
  const isOwner = useFacetUnwrap(useIsVantalOwner())
  const isAnswered = useFacetMap(
    ({ isVantalWorldValid }) => isVantalWorldValid,
    [],
    [useSharedFacet(vantalDataFacet)],
  )
  // Anything but a plain true draws nothing, so the list is not laid out for one kind of player
  // and then moved for the other.
  if (useFacetUnwrap(useIsLayoutKnown(isAnswered)) !== true) return null
  return (
    <Grid.Row fullHeight>
      {isOwner === true ? (
        <Grid.Column wideSize={4} narrowSize={3}>
          <ManageButton />
        </Grid.Column>
      ) : (
        <Grid.Column wideSize={1} narrowSize={0} />
      )}
      <Grid.Column wideSize={isOwner === true ? 8 : 10} narrowSize={isOwner === true ? 5 : 8}>
        {children}
      </Grid.Column>
    </Grid.Row>
  )
}

function ManageButton() {
  const { t } = useLocalization('VantalsStories.members')
  const loadingTitle = useLocalization('Vantals.LoadingModals').t('.loading')
  const { push } = useRouterAPI()
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const column = useRef<HTMLDivElement>(null)
  const [isLeaving, setIsLeaving] = useFacetState(false)
  // The game takes a moment to show its own screen.
  useFacetEffect(
    (isActive) => {
      // Without this the spinner would still be open when the player comes back to the tab, since
      // nothing else sets it to false.
      if (!isActive) setIsLeaving(false)
    },
    [setIsLeaving],
    [useRouteIsActive()],
  )
  // The outer function takes the current facet values and the inner one handles the press, so the
  // path is built from what holds at that time.
  const manage = useFacetCallback(
    ({ isInGame }, { vantalId }) =>
      () => {
        push(manageMembersPath(isInGame, vantalId))
        setIsLeaving(true)
      },
    [push, setIsLeaving],
    [useSharedFacet(inGameFacet), useRouteParams<StoriesParams>()],
  )
  return (
    <>
      {/* As high as the list, or from further down Left would lead to the tabs. */}
      <Landmark containerRef={column}>
        <div ref={column} className={styles.manage}>
          <Button
            gamepadAlias="manage-members-button"
            linebreak={isNarrow}
            inputLegend={t('.manage')}
            onClick={manage}
          >
            {t('.manage')}
          </Button>
        </div>
      </Landmark>
      <Mount when={isLeaving}>
        <ProgressSpinnerModal.Component title={loadingTitle} />
      </Mount>
    </>
  )
}
