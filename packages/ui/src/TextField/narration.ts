import type { TranslateKey } from '@pallix/localization'
import { usePropMap, type FacetProp } from '@pallix/vessa'

type Text = FacetProp<string | undefined>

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
      [
        label,
        t('.narrationComponentType'),
        spokenValue(t, value, placeholder),
        description,
        trailing,
      ]
        .filter(Boolean)
        .join(' . '),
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
        .filter((part) => part !== undefined && part !== null)
        .join(' . '),
    [t, placeholder],
    [label, value, description, suffix],
  )
