import { useSemanticColors } from '@pallix/semantic-tokens'
import { InteractivePrimitive, type InteractivePrimitiveProps } from '@pallix/ui-primitive'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './ContainerItem.module.css'
import { FixedGrid } from './FixedGrid'

export interface ContainerItemProps extends Pick<
  InteractivePrimitiveProps,
  'inputLegend' | 'disabled' | 'onClick'
> {
  /** An empty slot shows no count. */
  amount: Facet<number | null | undefined>
  /** The address of the item's picture; an empty text for none. */
  image: Facet<string>
  /** What is spoken. */
  description?: Facet<string>
}

/** One slot of a container. It takes focus also where there is nothing to press. */
export function ContainerItem({
  amount,
  image,
  description,
  inputLegend,
  disabled,
  onClick,
}: ContainerItemProps) {
  const { background, bevel, text } = useSemanticColors('neutral80')
  return (
    <InteractivePrimitive
      className={clsx(styles.slot, background.interactive, text.base)}
      classNameHovered={styles.hovered}
      classNamePressed={styles.pressed}
      classNameFocused={styles.focused}
      narrationText={description}
      inputLegend={inputLegend}
      disabled={disabled}
      onClick={onClick}
    >
      <div className={clsx(styles.edge, bevel.base)} />
      <fast-img
        className={useFacetMap(
          (image) => (image === '' ? styles.hidden : styles.picture),
          [],
          [image],
        )}
        src={image}
      />
      <fast-span className={styles.count}>
        <fast-text text={useFacetMap((amount) => (amount ? `${amount}` : ''), [], [amount])} />
      </fast-span>
    </InteractivePrimitive>
  )
}

ContainerItem.FixedGrid = FixedGrid
