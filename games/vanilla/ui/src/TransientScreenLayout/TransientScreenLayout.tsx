/*
 * Puts a single coloured box in the middle of a VanillaScreenLayout. Root provides a semantic role
 * and draws the box around its children; Body and Footer are meant to be passed as those children,
 * so they stand below that role, and the footer inherits it unless it gets one of its own. Box and
 * footer both join the colour classes of their role with a className from the caller, which may be
 * a plain string or a facet.
 */
import type { ReactNode } from 'react'
import {
  SemanticRoleProvider,
  useSemanticColors,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Grid, InputLegend } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { usePropMap, type ElementProps, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { VanillaScreenLayout, type VanillaScreenLayoutProps } from '../VanillaScreenLayout'
import styles from './TransientScreenLayout.module.css'

export interface TransientScreenLayoutRootProps extends Omit<VanillaScreenLayoutProps, 'children'> {
  /** A `Body` and a `Footer`. */
  children?: ReactNode
  /** Colours the box and everything in it. */
  role?: InheritableRole
  className?: FacetProp<string | undefined>
}

/**
 * A screen that asks one thing of the player, in a box of its own. The way back is one of the
 * answers, so by default the bar has none.
 */
function TransientScreenLayoutRoot({
  children,
  role = 'neutral80',
  className,
  disableBackButton = true,
  ...layoutProps
}: TransientScreenLayoutRootProps) {
  // The back button is off only by default: a caller who passes false for disableBackButton gets
  // it back. The drawer state that the layout hands to its content is not used here.
  return (
    <VanillaScreenLayout {...layoutProps} disableBackButton={disableBackButton}>
      {() => (
        <SemanticRoleProvider role={role}>
          <Grid centerContentVertically>
            <Spacing size={2} />
            <Grid.Row className={styles.row}>
              <Grid.Column wideSize={12} narrowSize={8}>
                <Box className={className}>{children}</Box>
              </Grid.Column>
            </Grid.Row>
            <Spacing size={2} />
            <InputLegend.Space />
          </Grid>
        </SemanticRoleProvider>
      )}
    </VanillaScreenLayout>
  )
}

/**
 * A component of its own because 'inherit' has to be looked up below the SemanticRoleProvider.
 * Called in the root, the hook would find the role around the screen instead of the box's.
 */
function Box({
  children,
  className,
}: Pick<TransientScreenLayoutRootProps, 'children' | 'className'>) {
  const { background, border, text } = useSemanticColors('inherit')
  const classes = usePropMap(
    (className) => clsx(styles.box, background.base, border.base, text.base, className),
    [background, border, text],
    [className],
  )
  return <fast-div className={classes}>{children}</fast-div>
}

/** What the player is asked. */
function TransientScreenLayoutBody({ className, ...props }: ElementProps<HTMLDivElement>) {
  // className is taken out of the props so that it joins the body's own class instead of replacing
  // it.
  return <fast-div {...props} className={usePropMap(clsx, [], [styles.body, className])} />
}

export interface TransientScreenLayoutFooterProps {
  /** The answers, side by side. */
  children?: ReactNode
  role?: InheritableRole
  className?: FacetProp<string | undefined>
}

function TransientScreenLayoutFooter({
  children,
  role = 'inherit',
  className,
}: TransientScreenLayoutFooterProps) {
  // The first three colours go on the footer itself, the specular one on the inner element that
  // holds the answers.
  const { background, border, text, specular } = useSemanticColors(role)
  const classes = usePropMap(
    (className) => clsx(styles.footer, background.base, border.base, text.base, className),
    [background, border, text],
    [className],
  )
  return (
    <fast-div className={classes}>
      <div className={clsx(styles.answers, specular.base)}>{children}</div>
    </fast-div>
  )
}

export const TransientScreenLayout = {
  Root: TransientScreenLayoutRoot,
  Body: TransientScreenLayoutBody,
  Footer: TransientScreenLayoutFooter,
}
