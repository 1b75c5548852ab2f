import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { BaseTextField, PlaceholderIcon } from '@pallix/ui-internal'
import { sendAgain, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalPersistentDataFacet } from '@vanilla/engine'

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
  const narration = useFacetMap(
    (text) =>
      joinNarration(
        t('.search'),
        tField('.narrationComponentType'),
        t('.enumeration', ['1', '3']),
        text,
      ),
    [t, tField],
    [searchText],
  )
  const search = useFacetCallback(
    (record) => (text: string) => {
      if (text === record.currentMemberSearchText) return
      onSearch(text)
      record.currentMemberSearchText = text
      // The field says what it holds as the editing ends, and the game tells of that only later.
      sendAgain([choices])
    },
    [onSearch, choices],
    [choices],
  )
  return (
    <BaseTextField
      value={searchText}
      maxLength={MAX_LENGTH}
      placeholder={t('.search')}
      placeholderIcon={PlaceholderIcon.MagnifyingGlass}
      narrationText={narration}
      onBlur={search}
    />
  )
}
