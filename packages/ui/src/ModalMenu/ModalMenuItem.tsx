/*
 * Hands one option of a menu to the shared dropdown row. The option is first made into a facet,
 * and everything the row needs to know about it is mapped from that one facet, so the row follows
 * the option when it changes.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { useSemanticSounds } from '@pallix/semantic-tokens'
import {
  DropdownItemWrapper,
  type DropdownItemWrapperProps,
  type DropdownOption,
} from '@pallix/ui-internal'
import { useFacetMap, useFacetUnwrap, useFacetWrap, type FacetProp } from '@pallix/vessa'

export interface ModalMenuItemProps<Value> extends Pick<
  DropdownItemWrapperProps<Value>,
  'onChange' | 'gamepadIndex' | 'itemTypeNarration'
> {
  item: FacetProp<DropdownOption<Value>>
}

/** A row of a menu. It is marked as chosen or not only if its option says that it can be. */
export function ModalMenuItem<Value>({ item, ...props }: ModalMenuItemProps<Value>) {
  const option = useFacetWrap(item)
  const sounds = useSemanticSounds('neutral')
  // The id is passed on as a plain value, so a new one renders this component again, while the
  // flags below stay facets. Whatever isn't a string is dropped before it reaches the row.
  const testId = useFacetUnwrap(useFacetMap(({ testId }) => testId, [], [option]))
  return (
    <DeferredMount>
      <DropdownItemWrapper
        {...props}
        item={option}
        isSelectable={useFacetMap(({ isSelectable }) => isSelectable === true, [], [option])}
        disabled={useFacetMap(({ disabled }) => Boolean(disabled), [], [option])}
        soundEffectPressed={sounds.press}
        soundEffectHovered={sounds.hover}
        testId={typeof testId === 'string' ? testId : undefined}
      />
    </DeferredMount>
  )
}
