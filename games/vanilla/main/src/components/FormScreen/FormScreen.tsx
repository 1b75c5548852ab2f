import { useIsWindowLow, useWindowBreakpoint } from '@pallix/scaling'
import { GlassPane, Grid, InputLegend, NavigationBarLayout, Typography } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import type { FacetProp } from '@pallix/vessa'
import type { ReactNode } from 'react'

export interface FormScreenProps {
  title: FacetProp<string>
  /** Spoken when focus comes to the screen. */
  narrationText: FacetProp<string>
  gamepadAlias: string
  onBack: () => void
  /** What the player can do with what they have entered. */
  buttons: ReactNode
  /** The form, which draws the buttons at its end; on a phone they stand at its bottom. */
  children: (buttons: ReactNode) => ReactNode
}

/** A screen on which players enter something, and then say what is to become of it. */
export function FormScreen({
  title,
  narrationText,
  gamepadAlias,
  onBack,
  buttons,
  children,
}: FormScreenProps) {
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const isLow = useIsWindowLow()
  const isPhone = isNarrow || isLow
  return (
    <GlassPane>
      <NavigationBarLayout
        gamepadAlias={gamepadAlias}
        delegateFocusFromMemory
        narrationText={narrationText}
        onBackButton={onBack}
        center={<Typography type="header5A">{title}</Typography>}
        footer={
          <>
            {isPhone && buttons}
            <InputLegend.Space />
          </>
        }
      >
        <ScrollView delegateFocusFromMemory>
          <Grid nonFullScreen>
            <Grid.Row>
              <Grid.Column wideSize={1} narrowSize={1} />
              <Grid.Column wideSize={10} narrowSize={6}>
                {children(!isPhone && buttons)}
              </Grid.Column>
            </Grid.Row>
          </Grid>
        </ScrollView>
      </NavigationBarLayout>
    </GlassPane>
  )
}
