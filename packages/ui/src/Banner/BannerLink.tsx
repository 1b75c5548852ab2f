/*
 * Wraps the general link in body type and adds to its narration what the surrounding banner
 * provides through its context.
 */
import { useContext } from 'react'
import { joinNarration } from '@pallix/narrator'
import { useSemanticSounds } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { usePropMap } from '@pallix/vessa'
import { Link, type LinkProps } from '../Link'
import { bannerContext } from './bannerContext'

export type BannerLinkProps = Pick<
  LinkProps,
  'children' | 'onClick' | 'gamepadIndex' | 'soundEffectPressed' | 'narrationSuffix'
>

/** Something to press in a banner. */
export function BannerLink({
  children,
  gamepadIndex = 0,
  soundEffectPressed,
  narrationSuffix,
  ...props
}: BannerLinkProps) {
  const { click } = useSemanticSounds('inherit')
  const { linkNarrationSuffix } = useContext(bannerContext)
  // The link's own suffix comes first and the banner's hint after it, as in "Opens settings"
  // followed by the hint about closing. If both are missing, the empty result becomes `undefined`,
  // so that the link gets no suffix at all.
  const suffix = usePropMap(
    (own) => joinNarration(own, linkNarrationSuffix) || undefined,
    [linkNarrationSuffix],
    [narrationSuffix],
  )
  return (
    <Typography type="body">
      <Link
        {...props}
        withUnderlinePolyfill
        gamepadIndex={gamepadIndex}
        soundEffectPressed={soundEffectPressed ?? click}
        narrationSuffix={suffix}
      >
        {children}
      </Link>
    </Typography>
  )
}
