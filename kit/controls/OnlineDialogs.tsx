/*
 * Opens the dialogs that can stand between a player and an online world. Most are picked by name:
 * a button stores the name in shown, and the matching entry of dialogs is called with a function
 * that clears it, so one at a time is mounted. The dialog for a failed join works differently,
 * since HostedWorld mounts it according to the result in a shared facet of the engine.
 */
import { useState, type ReactNode } from 'react'
import { Button } from '@pallix/ui'
import { createStaticFacet, Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { networkWorldJoinerFacet } from '@vanilla/engine'
import { InvalidMultiplayerSkinModal } from '../../games/vanilla/main/src/components/InvalidMultiplayerSkinModal'
import { InviteExpiredModal } from '../../games/vanilla/main/src/components/InviteExpiredModal'
import { JoinServerErrorModal } from '../../games/vanilla/main/src/components/JoinServerErrorModal'
import { JoinVantalsErrorModal } from '../../games/vanilla/main/src/components/JoinVantalsErrorModal'
import { MobileDataBlockedModal } from '../../games/vanilla/main/src/components/MobileDataBlockedModal'
import { PrivacyAndOnlineSafetyModal } from '../../games/vanilla/main/src/components/PrivacyAndOnlineSafetyModal'
import { useJoinVantalWorldCallback } from '../../games/vanilla/main/src/hooks'
import { AddFriendTutorialModal } from '../../games/vanilla/main/src/routes/AddFriendRoute/AddFriendTutorialModal'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * The join callback and the error dialog both get this facet, so they speak of the same world.
 */
const hostedWorld = createStaticFacet('123')
const invitation = createStaticFacet({ instanceId: 1 })

/** Each as its screen would mount it. */
const dialogs: Record<string, (close: () => void) => ReactNode> = {
  'Mobile data': (close) => <MobileDataBlockedModal.Component joinServer={close} onClose={close} />,
  'Server error': (close) => <JoinServerErrorModal.Component onClose={close} />,
  'Skin of one’s own': (close) => (
    <InvalidMultiplayerSkinModal.Component onClose={close} onChangeSkin={close} />
  ),
  'Late for an invitation': (close) => (
    <InviteExpiredModal.Component item={invitation} onClose={close} />
  ),
  'How to find friends': (close) => <AddFriendTutorialModal.Component onClose={close} />,
  'Missing permissions': (close) => <PrivacyAndOnlineSafetyModal closeCallback={close} />,
}

/** What comes between a player and a world of others. Permissions lack in `?situation=child-account`. */
export default function OnlineDialogs() {
  // Undefined means that no dialog is open. The entry is called as a plain function and not
  // mounted as a component, so an entry must not call hooks itself: which one runs changes from
  // render to render.
  const [shown, setShown] = useState<string>()
  return (
    <>
      <Ground>
        <div className={styles.row}>
          {Object.keys(dialogs).map((name) => (
            <Button key={name} onClick={() => setShown(name)} inputLegend="Open">
              {name}
            </Button>
          ))}
          <HostedWorld />
        </div>
      </Ground>
      {shown && dialogs[shown](() => setShown(undefined))}
    </>
  )
}

/** `?situation=fail:joinVantalWorld:10` has the join end with that error. */
function HostedWorld() {
  // A missing result or 0 becomes false and keeps the dialog unmounted; a result of 10 becomes
  // true and mounts it. No close function is passed, as this state is not held here.
  const hasError = useFacetMap(
    ({ joinVantalResult }) => Boolean(joinVantalResult),
    [],
    [useSharedFacet(networkWorldJoinerFacet)],
  )
  return (
    <>
      <Button onClick={useJoinVantalWorldCallback(hostedWorld)} inputLegend="Join">
        Join a hosted world
      </Button>
      <Mount when={hasError}>
        <JoinVantalsErrorModal.Component worldId={hostedWorld} />
      </Mount>
    </>
  )
}
