/*
 * Draws the field in which a player types a gamertag to look for. The text lives with the caller:
 * it comes in as the `searchQuery` facet and leaves through `onSearchQueryChange`, so nothing is
 * stored here.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { BaseTextField, Panel, PanelLabel, PlaceholderIcon } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, type Facet } from '@pallix/vessa'

/**
 * `SearchResults` moves the focus to this alias before it repeats a failed search, so the field
 * and that code have to share the one constant.
 */
export const SEARCH_GAMEPAD_ALIAS = 'searchByGamertag'

export interface AddFriendSearchByGamertagProps {
  searchQuery: Facet<string>
  onSearchQueryChange: (query: string) => void
}

export function AddFriendSearchByGamertag({
  searchQuery,
  onSearchQueryChange,
}: AddFriendSearchByGamertagProps) {
  const { t } = useLocalization('AddFriendSearchByGamertag')
  const { t: tNarration } = useLocalization('AddFriendSearchByGamertag.narration')
  return (
    <Panel border>
      <PanelLabel disabled>{t('.searchGamertagDescription')}</PanelLabel>
      <Spacing size={2} />
      <BaseTextField
        gamepadAlias={SEARCH_GAMEPAD_ALIAS}
        placeholder={t('.searchGamertag')}
        placeholderIcon={PlaceholderIcon.MagnifyingGlass}
        value={searchQuery}
        onChange={onSearchQueryChange}
        narrationText={useFacetMap(
          (query) =>
            joinNarration(tNarration('.searchBar'), query, tNarration('.searchGamertagHint')),
          [tNarration],
          [searchQuery],
        )}
      />
    </Panel>
  )
}
