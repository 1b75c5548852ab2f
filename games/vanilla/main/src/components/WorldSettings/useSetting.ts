import { useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'

/** One setting of a section: its value, and what gives it another one in the game. */
export function useSetting<Section extends object, Name extends keyof Section>(
  section: Facet<Section>,
  name: Name,
) {
  const value = useFacetMap((section) => section[name], [name], [section])
  const change = useFacetCallback(
    (section) => (value: Section[Name]) => {
      section[name] = value
    },
    [name],
    [section],
  )
  return [value, change] as const
}
