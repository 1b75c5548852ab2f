/*
 * Lays out the row of buttons for invitations, joining and, outside preview builds, buying or
 * trying a server. `ButtonHeader` prepares the label, narration and path of the two shared buttons
 * once and spreads them into whichever layout applies. Each ends up in `HeaderButton`, which turns
 * its position into narration and its path into a push on the router.
 */
import { joinNarration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { Button } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import {
  useFacetMap,
  useFacetUnwrap,
  usePropMap,
  useSharedFacet,
  type FacetProp,
} from '@pallix/vessa'
import { isPreviewBuildSelector, useLocalization, vantalsPDPFacet } from '@vanilla/engine'
import { inboxInvitesPath, joinVantalPath, vantalsPlanPickerPath } from '../../../helper/paths'
import styles from './ButtonHeader.module.css'
import { useUnreadInvites } from './useUnreadInvites'

/** The ways to a first hosted server. Preview builds sell none. */
export function ButtonHeader() {
  const { t } = useLocalization('PlayScreen.vantalsTab.buttonHeader')
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.buttonHeader.narration')
  // Comparing with `true` treats a value that has not arrived yet like a normal build, so the
  // layout with three buttons is the default.
  const isPreviewBuild = useFacetUnwrap(useSharedFacet(isPreviewBuildSelector)) === true
  const unreadInvites = useUnreadInvites()
  // The unread count feeds both the visible label and the spoken text, so the two can't disagree.
  // These hooks stand above the choice of layout because they have to run on every render,
  // whichever layout is drawn.
  const invitations = {
    label: useFacetMap((count) => t('.invitations', [String(count)]), [t], [unreadInvites]),
    narration: useFacetMap(
      (count) => narrate('.invitationsAmount', [String(count)]),
      [narrate],
      [unreadInvites],
    ),
    path: inboxInvitesPath,
  }
  const joining = { label: t('.joinVantal'), path: joinVantalPath }
  return (
    <div className={styles.buttons}>
      {isPreviewBuild ? (
        <>
          <HeaderButton {...invitations} position={['1', '2']} />
          <Spacing size={2} />
          <HeaderButton {...joining} position={['2', '2']} />
        </>
      ) : (
        <>
          <UpsellButton />
          <Spacing size={2} />
          <HeaderButton {...invitations} position={['2', '3']} />
          <Spacing size={2} />
          <HeaderButton {...joining} position={['3', '3']} />
        </>
      )}
    </div>
  )
}

/**
 * Being a component of its own, it reads the trial offer only where it is mounted, which preview
 * builds don't do. The trial changes the wording alone; the path stays the same.
 */
function UpsellButton() {
  const { t } = useLocalization('PlayScreen.vantalsTab.buttonHeader')
  const label = useFacetMap(
    ({ isVantalsTrialAvailable }) =>
      t(isVantalsTrialAvailable ? '.freeTrialUpsell' : '.buyNowUpsell'),
    [t],
    [useSharedFacet(vantalsPDPFacet)],
  )
  return (
    <HeaderButton
      variant="primary"
      label={label}
      position={['1', '3']}
      path={vantalsPlanPickerPath}
    />
  )
}

interface HeaderButtonProps {
  variant?: 'primary' | 'secondary'
  label: FacetProp<string>
  /** What is said after its place. */
  narration?: FacetProp<string>
  /** Its place, and how many there are. */
  position: [string, string]
  path: string
}

/**
 * The place is spoken before the extra narration. Positions are written by hand, such as '2' of
 * '3' for invitations in a normal build and '1' of '2' in a preview build, so adding a button
 * means correcting its siblings as well.
 */
function HeaderButton({ variant, label, narration = '', position, path }: HeaderButtonProps) {
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.buttonHeader.narration')
  const { push } = useRouterAPI()
  const place = narrate('.buttonSiblings', position)
  return (
    <div className={styles.button}>
      <Button
        variant={variant}
        inputLegend={label}
        narrationSuffix={usePropMap(
          (narration) => joinNarration(place, narration),
          [place],
          [narration],
        )}
        onClick={() => push(path)}
      >
        {label}
      </Button>
    </div>
  )
}
