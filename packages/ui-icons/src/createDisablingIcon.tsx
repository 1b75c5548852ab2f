/*
 * Builds icons that swap between two complete picture icons, one for each state, and hand the same
 * remaining props to whichever is mounted.
 */
import { createImageIcon, type ImageIconProps } from '@pallix/ui-primitive'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'

export interface DisablingIconProps extends ImageIconProps {
  /** Shows the picture for a control that can't be used. */
  disabled?: FacetProp<boolean | null | undefined>
}

/** An icon with a second picture for its disabled state. */
export function createDisablingIcon(
  displayName: string,
  ownClassName: string,
  pictures: { enabled: string; disabled: string },
) {
  // Both are made once per icon, outside the component: a type made anew in each render would be
  // mounted afresh every time.
  const Enabled = createImageIcon(displayName, ownClassName, pictures.enabled)
  const Disabled = createImageIcon(displayName, ownClassName, pictures.disabled)

  function DisablingIcon({ disabled, ...props }: DisablingIconProps) {
    // Null and undefined count as enabled. A facet without a value stays without one, and then
    // neither picture is mounted.
    const isDisabled = usePropMap((value) => value ?? false, [], [disabled])
    return (
      <>
        <Mount when={isDisabled}>
          <Disabled {...props} />
        </Mount>
        <Mount when={isDisabled} condition={false}>
          <Enabled {...props} />
        </Mount>
      </>
    )
  }
  DisablingIcon.displayName = displayName
  return DisablingIcon
}
