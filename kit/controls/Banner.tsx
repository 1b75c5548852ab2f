/*
 * Shows four banners in different roles, two of them always there and two that can be closed. One
 * state decides whether the closable pair is mounted. Both ways to bring the pair back, the link
 * in the second banner and the button below, stand outside the `Mount`, so they can still be
 * reached once the pair is gone.
 */
import { Banner, Button } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/** Notices with and without something to press; the ones with a cross can be closed. */
export default function Banners() {
  const [isOpen, setIsOpen] = useFacetState(true)
  // Shared by both crosses and by "Manage storage", so closing one notice takes the other away as
  // well.
  const close = () => setIsOpen(false)
  return (
    <Ground>
      <fast-div className={styles.wide}>
        <Banner role="informative">
          <Banner.Text>Your worlds are kept on this device.</Banner.Text>
        </Banner>
        <Banner role="neutral100">
          <Banner.Text>Sign in to keep a copy of them.</Banner.Text>
          <Spacing size={2} />
          <Banner.Link onClick={() => setIsOpen(true)}>Show the others again</Banner.Link>
        </Banner>
        <Mount when={isOpen}>
          <Banner role="noticeTint" onClose={close}>
            <Banner.Text>There is little room left on this device.</Banner.Text>
          </Banner>
          <Banner role="destructiveTint" onClose={close}>
            <Banner.Text>
              Nothing can be saved any more. Delete a world that you do not need, or some of the
              packs that no world uses, and then try to save this one again before you leave it.
            </Banner.Text>
            <Spacing size={2} />
            <Banner.Link onClick={close} narrationSuffix="Opens settings">
              Manage storage
            </Banner.Link>
          </Banner>
        </Mount>
      </fast-div>
      <Button onClick={() => setIsOpen(true)}>Show all</Button>
    </Ground>
  )
}
