import type { ComponentType } from 'react'
import { SemanticRoleProvider, useSemanticColors, type Role } from '@pallix/semantic-tokens'
import * as icons from '@pallix/ui-icons'
import { clsx } from 'clsx'
import { Ground } from '../Ground'
import styles from './controls.module.css'

const roles = ['neutral', 'neutral20', 'primary', 'destructive'] satisfies Role[]
const pictures = Object.entries(icons).flatMap(([name, icon]) =>
  // Besides the icons there is only the function that makes them.
  /^Icon[A-Z]/.test(name) ? [{ name, Picture: icon as ComponentType }] : [],
)

/** All icons on several roles' backgrounds. Those that take the colour of their role come first. */
export default function Icons() {
  return (
    <Ground>
      {roles.map((role) => (
        <SemanticRoleProvider key={role} role={role}>
          <Selection />
        </SemanticRoleProvider>
      ))}
    </Ground>
  )
}

function Selection() {
  const { background } = useSemanticColors('inherit')
  return (
    <div className={clsx(styles.wrapping, background.base)}>
      {Object.entries(icons.Icon).map(([name, MaskIcon]) => (
        <MaskIcon key={name} />
      ))}
      {pictures.map(({ name, Picture }) => (
        <Picture key={name} />
      ))}
    </div>
  )
}
