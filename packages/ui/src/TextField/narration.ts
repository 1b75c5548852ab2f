/*
 * Builds the one string that is spoken for a text field, in an enabled and a disabled form. Both
 * hooks map the label, value, description and a closing text together, so a change in one of them
 * gives a new string. The disabled form also says that the field is disabled, before the value.
 */
import type { TranslateKey } from '@pallix/localization'
import { joinNarration, NARRATION_SEPARATOR } from '@pallix/narrator'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { isNotNil } from 'es-toolkit'

type Text = FacetProp<string | undefined>

/**
 * Uses `||` so that an empty string falls through like undefined: '' with the placeholder 'Any'
 * gives 'Any', and '' without one gives the text for empty.
 */
const spokenValue = (t: TranslateKey, value: string | undefined, placeholder?: string) =>
  value || placeholder || t('.empty')

/** What a field says of itself; parts without a text are left out. */
export const useNarration = (
  t: TranslateKey,
  label: Text,
  value: Text,
  description: Text,
  placeholder?: string,
  trailing?: Text,
) =>
  usePropMap(
    (label, value, description, trailing) =>
      joinNarration(
        label,
        t('.narrationComponentType'),
        spokenValue(t, value, placeholder),
        description,
        trailing,
      ),
    [t, placeholder],
    [label, value, description, trailing],
  )

/** What it says while it is disabled: here an empty text keeps its pause. */
export const useDisabledNarration = (
  t: TranslateKey,
  label: Text,
  value: Text,
  description: Text,
  placeholder?: string,
  suffix: Text = '',
) =>
  usePropMap(
    (label, value, description, suffix) =>
      [
        label,
        t('.narrationComponentType'),
        t('.disabled'),
        spokenValue(t, value, placeholder),
        description,
        suffix,
      ]
        .filter(isNotNil)
        .join(NARRATION_SEPARATOR),
    [t, placeholder],
    [label, value, description, suffix],
  )
