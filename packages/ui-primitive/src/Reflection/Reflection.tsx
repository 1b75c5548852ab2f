import {
  useSemanticColors,
  useSemanticVariants,
  type InheritableRole,
  type LightingEffectElement,
} from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import {
  DynamicReflection,
  falseFacet,
  StaticReflection,
  type DynamicReflectionProps,
} from './ReflectionEffect'

export interface ReflectionProps extends Omit<DynamicReflectionProps, 'semanticStyles'> {
  effect?: LightingEffectElement
  /** Light from below, as on something pressed in. */
  reversed?: boolean
  role?: InheritableRole
  /** The light follows the state of whatever holds the edges. */
  interactive?: boolean
}

/** Light and shade on the edges of its parent, which make it stand out. */
export function Reflection({
  effect = 'specular',
  reversed = false,
  role = 'inherit',
  interactive = true,
  hide = falseFacet,
  disabled,
  ...props
}: ReflectionProps) {
  const colors = useSemanticColors(role)[effect]
  const variants = useSemanticVariants()
  const semanticStyles = clsx(
    interactive ? colors.interactive : colors.base,
    reversed && variants.reversed,
  )
  const common = { ...props, hide, semanticStyles }
  return disabled === undefined ? (
    <StaticReflection {...common} />
  ) : (
    <DynamicReflection {...common} disabled={disabled} />
  )
}
