import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrateText } from '@pallix/narrator'
import { BaseTextField, PlaceholderIcon } from '@pallix/ui-internal'
import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalPersistentDataFacet } from '@vanilla/engine'
import { useCallback, useRef } from 'react'

const MAX_LENGTH = 20

interface MemberSearchProps {
  /** Called with a new text before it counts. */
  onSearch: (text: string) => void
}

/** Finds members by their names, once the player has left the field. */
export function MemberSearch({ onSearch }: MemberSearchProps) {
  const { t } = useLocalization('VantalsStories.members')
  const { t: tField } = useLocalization('TextField')
  const choices = useSharedFacet(vantalPersistentDataFacet)
  const searchText = useFacetMap(
    ({ currentMemberSearchText }) => currentMemberSearchText,
    [],
    [choices],
  )
  const describe = useCallback(
    (text: string) =>
      joinNarration(
        t('.search'),
        tField('.narrationComponentType'),
        t('.enumeration', ['1', '3']),
        text,
      ),
    [t, tField],
  )
  const { narrateText } = useNarrateText()
  const isSelected = useRef(false)
  const search = useFacetCallback(
    (choices) => (text: string) => {
      // Whoever ends the editing is still at the field.
      if (isSelected.current) narrateText(describe(text))
      if (text === choices.currentMemberSearchText) return
      onSearch(text)
      choices.currentMemberSearchText = text
    },
    [onSearch, narrateText, describe],
    [choices],
  )
  return (
    <BaseTextField
      value={searchText}
      maxLength={MAX_LENGTH}
      placeholder={t('.search')}
      placeholderIcon={PlaceholderIcon.MagnifyingGlass}
      narrationText={useFacetMap(describe, [describe], [searchText])}
      onSelectedChange={useCallback(
        (selected: boolean) => void (isSelected.current = selected),
        [],
      )}
      onBlur={search}
    />
  )
}
