/*
 * Draws a bar button with a picture, a label and, if wanted, a number in brackets. The picture is
 * chosen by chance when the module loads, so all these buttons share it until the next load. The
 * number and the switch for it can be facets, which change the text without rendering the button
 * again.
 */
import { useLocalization } from '@pallix/localization'
import { Typography } from '@pallix/typography'
import { Image, NavigationButton, Spacing } from '@pallix/ui-primitive'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'
import icon1 from '../images/navbar-friends-icon-1.png'
import icon2 from '../images/navbar-friends-icon-2.png'
import icon3 from '../images/navbar-friends-icon-3.png'
import styles from '../NavigationBarLayout.module.css'
import type { BarButtonProps } from './pictureButtons'

/** Now and then other friends look out of the button: two pages in ten show them. */
const drawIcon = () => ({ 1: icon3, 2: icon2 })[Math.floor(Math.random() * 10)] ?? icon1
/**
 * Drawn outside the component, since a draw in each render could swap the picture while it is on
 * the screen. For example, 0.15 gives 1 and so icon3, while 0.5 gives 5, which has no entry and
 * falls back to icon1. The mark lets a bundler drop the call if the result is unused.
 */
const friendsIcon = /* @__PURE__ */ drawIcon()

export interface FriendsButtonProps extends Omit<BarButtonProps, 'selected' | 'narrationText'> {
  friendsOnline?: FacetProp<number>
  displayAmountOfOnlineFriends?: FacetProp<boolean>
}

export function FriendsButton({
  friendsOnline = 0,
  displayAmountOfOnlineFriends = false,
  gamepadIndex: _gamepadIndex,
  ...props
}: FriendsButtonProps) {
  const { t } = useLocalization('NavigationBarLayout.FriendsButton')
  return (
    <NavigationButton
      {...props}
      className={styles.friends}
      inputLegend={t('.inputLegend')}
      narrationText={t('.narration')}
    >
      <Image src={friendsIcon} className={styles.icon} imageRendering="pixelated" />
      <Spacing size={1} />
      <Typography type="body" className={styles.count}>
        {t('.friends')}
        <Mount when={displayAmountOfOnlineFriends}>
          <Spacing size={1} />
          <fast-text text={usePropMap((count) => `(${count})`, [], [friendsOnline])} />
        </Mount>
      </Typography>
    </NavigationButton>
  )
}
