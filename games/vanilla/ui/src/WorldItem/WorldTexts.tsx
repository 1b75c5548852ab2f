/*
 * Shows a world's name, which may wrap, and below it a dimmer line that is mounted only while
 * there is a subtitle.
 */
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { EllipsisPrimitive } from '@pallix/ui-primitive'
import { Mount, usePropMap } from '@pallix/vessa'
import type { WorldItemProps } from './worldItem'

/** A world's name, and whose it is. */
export function WorldTexts({ title, subtitle = '' }: Pick<WorldItemProps, 'title' | 'subtitle'>) {
  const { dimmer } = useSemanticVariants()
  // The default of '' maps to false, so a world without a subtitle gets no empty second line.
  return (
    <>
      <Typography type="body">
        <EllipsisPrimitive mayWrap>{title}</EllipsisPrimitive>
      </Typography>
      <Mount when={usePropMap(Boolean, [], [subtitle])}>
        <Typography type="body" variant={dimmer}>
          <EllipsisPrimitive>{subtitle}</EllipsisPrimitive>
        </Typography>
      </Mount>
    </>
  )
}
