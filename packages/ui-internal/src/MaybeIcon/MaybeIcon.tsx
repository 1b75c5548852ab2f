import { Image, type ImageIconProps } from '@pallix/ui-primitive'
import { NO_VALUE, useFacetUnwrap, usePropMap, type FacetProp } from '@pallix/vessa'
import type { ComponentType } from 'react'
import { isNotNil } from 'es-toolkit'

type IconProps = Omit<ImageIconProps, 'src'>
export type IconComponent = ComponentType<{ className?: IconProps['className'] }>

export interface MaybeIconProps extends IconProps {
  /** The address of a picture. */
  imageSource?: FacetProp<string | null | undefined>
  icon?: FacetProp<IconComponent | null | undefined>
}

/** The place for a picture in front of a text: draws what there is, the picture first. */
export function MaybeIcon({ imageSource, icon, ...props }: MaybeIconProps) {
  const hasImage = useFacetUnwrap(usePropMap(isNotNil, [], [imageSource])) === true
  const address = usePropMap((source) => source ?? undefined, [], [imageSource])
  const Icon = useFacetUnwrap(icon)
  return (
    <>
      {hasImage && <Image imageRendering="pixelated" {...props} src={address} />}
      {Icon && Icon !== NO_VALUE && <Icon {...props} />}
    </>
  )
}
