import { clsx } from 'clsx'
import { usePlatformSelected } from '@pallix/device-information'
import type { ButtonType } from '@pallix/navigation-focus-tree'
import { useFacetMap, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { mapPlatformEnumToImages } from './mapPlatformEnumToImages'

/** "light" is the usual size; what the others change differs between the sets. */
export type ButtonIconTheme = 'light' | 'large' | 'small'

export interface ButtonIconGamepadProps {
  button: FacetProp<ButtonType>
  theme?: ButtonIconTheme
}

/** A gamepad's button as the player's own gamepad has it. Buttons without a glyph show nothing. */
export function ButtonIconGamepad({ button, theme = 'light' }: ButtonIconGamepadProps) {
  const className = useFacetMap(
    (button, platform) => {
      const images = mapPlatformEnumToImages(platform)
      const glyph = images[button]
      return glyph ? clsx(glyph, theme !== 'light' && images[theme]) : ''
    },
    [theme],
    [useFacetWrap(button), usePlatformSelected()],
  )
  return <fast-div className={className} />
}
