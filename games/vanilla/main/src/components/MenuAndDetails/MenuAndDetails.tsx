import { Landmark } from '@pallix/gamepad-visual'
import { Grid } from '@pallix/ui'
import type { Facet } from '@pallix/vessa'
import { useRef, type ReactNode } from 'react'

export interface MenuAndDetailsProps {
  menu: ReactNode
  /** What takes focus first in the menu, and so in the whole. */
  menuAlias: string
  details: ReactNode
  /** What takes focus first in the details. */
  detailsAlias: string
  /** What the details are about. With it, focus comes back to where it was in the same ones. */
  detailsKey?: Facet<string>
}

/** A side menu beside the details of what is chosen there. Focus comes back to where it has been. */
export function MenuAndDetails({
  menu,
  menuAlias,
  details,
  detailsAlias,
  detailsKey,
}: MenuAndDetailsProps) {
  const rowRef = useRef<HTMLElement>(null)
  const detailsRef = useRef<HTMLElement>(null)
  return (
    <Landmark containerRef={rowRef} delegateFocusFromMemory delegateFocusByAlias={menuAlias}>
      <Grid.Row fullHeight innerRef={rowRef}>
        <Grid.Column wideSize={4} narrowSize={3}>
          {menu}
        </Grid.Column>
        <Landmark
          containerRef={detailsRef}
          delegateFocusByAlias={detailsAlias}
          delegateFocusFromMemory={detailsKey !== undefined}
          landmarkKey={detailsKey}
        >
          <Grid.Column wideSize={8} narrowSize={5} innerRef={detailsRef}>
            {details}
          </Grid.Column>
        </Landmark>
      </Grid.Row>
    </Landmark>
  )
}
