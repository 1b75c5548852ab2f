/*
 * Shows either the reason why the account may not add friends or the working screen with side
 * menu, search field and results. The permission check decides which of the two is mounted. The
 * search state is created above both and handed down, so the field and the results work from the
 * same object. The alias of the search field is the target for the layout's focus and for the
 * gamepad shortcut.
 */
import { useRef } from 'react'
import { useIsFocusInputGamepad } from '@pallix/device-information'
import { ButtonType, LandmarkShortcut, useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useWindowBreakpoint } from '@pallix/scaling'
import { Grid, InputLegend } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useFacetUnwrap, useSharedFacet, type Facet } from '@pallix/vessa'
import { userAccountFacet } from '@vanilla/engine'
import { useShouldShowParentalPermissionAddFriend, VanillaScreenLayout } from '@vanilla/ui'
import { AddFriendError, type AddFriendErrorType } from './AddFriendError'
import { AddFriendSearchByGamertag, SEARCH_GAMEPAD_ALIAS } from './AddFriendSearchByGamertag'
import { AddFriendSideMenu } from './AddFriendSideMenu'
import { AddFriendTutorialModal } from './AddFriendTutorialModal'
import { SearchResults } from './SearchResults'
import { useGamertagSearch, type GamertagSearch } from './useGamertagSearch'

/** Where players find each other: by name, by code, or among those whom the game suggests. */
export function AddFriendRoute() {
  const { t } = useLocalization('AddFriendRoute')
  // Held here and not in Content, so the search state outlives Content when a change of
  // permissions unmounts it.
  const search = useGamertagSearch()
  const error = usePermissionError()
  // Reduces the error to a boolean, so a change from one kind of error to the other leaves the
  // message mounted and just swaps its text.
  const hasError = useFacetMap((error) => error !== 'NoError', [], [error])
  return (
    <VanillaScreenLayout
      title={t('.header')}
      screenAnalyticsId="AddFriend"
      gamepadAlias="add-friend-route"
      delegateByAlias={SEARCH_GAMEPAD_ALIAS}
    >
      {() => (
        <>
          <Mount when={hasError}>
            <PermissionError error={error} />
          </Mount>
          <Mount when={hasError} condition={false}>
            <Content search={search} />
          </Mount>
        </>
      )}
    </VanillaScreenLayout>
  )
}

/** Whether the account may add friends, and who could change that. */
function usePermissionError(): Facet<AddFriendErrorType> {
  // The denial by settings is tested first, so it is the one named when both apply. Both errors
  // lead to a message with a button for learning more.
  return useFacetMap(
    (isDeniedBySettings, { userPermissions }) => {
      if (isDeniedBySettings) return 'ParentalControlError'
      return userPermissions.addFriends.allowed ? 'NoError' : 'BlockedAddingFriendsError'
    },
    [],
    [useShouldShowParentalPermissionAddFriend(), useSharedFacet(userAccountFacet)],
  )
}

/**
 * Passes no onRetry, as neither permission error has the action that would use it. The unwrapping
 * takes place in this small component, so a new error renders this part again and not the route.
 */
const PermissionError = ({ error }: { error: Facet<AddFriendErrorType> }) => (
  <Grid narrowBreakpointWidth={102}>
    <Spacing size={3} />
    <Grid.Row fullHeight>
      <Grid.Column wideSize={12} narrowSize={8}>
        <AddFriendError errorType={useFacetUnwrap(error)} />
      </Grid.Column>
    </Grid.Row>
    <InputLegend.Space />
    <Spacing size={4} />
  </Grid>
)

function Content({ search }: { search: GamertagSearch }) {
  const setFocusedId = useSetFocusedId()
  // The results need the element that scrolls them: the accordion sets its scrollTop to bring a
  // list back to its top.
  const scrollViewRef = useRef<HTMLElement>(null)
  // The modal's visibility is read here, next to where it is mounted, and closing it goes through
  // the same object.
  const tutorial = AddFriendTutorialModal.useModal()
  // The search field stands outside the scroll view, so it stays in place while the results move.
  return (
    <>
      <Grid narrowBreakpointWidth={102}>
        <Spacing size={2} />
        <Grid.Row fullHeight>
          <Grid.Column wideSize={4} narrowSize={3}>
            <AddFriendSideMenu />
          </Grid.Column>
          <Grid.Column wideSize={8} narrowSize={5}>
            {useWindowBreakpoint() === 'desktop' && <Spacing size={2} />}
            <AddFriendSearchByGamertag
              searchQuery={search.query}
              onSearchQueryChange={search.changeQuery}
            />
            <ScrollView innerRef={scrollViewRef} delegateFocusFromMemory>
              <SearchResults search={search} scrollViewRef={scrollViewRef} />
            </ScrollView>
            <Spacing size={4} />
          </Grid.Column>
        </Grid.Row>
        <InputLegend.Space />
      </Grid>
      <Mount when={tutorial.isVisible}>
        <AddFriendTutorialModal.Component onClose={tutorial.hide} />
      </Mount>
      <ToggleDrawerShortcut onClick={() => setFocusedId(SEARCH_GAMEPAD_ALIAS)} />
    </>
  )
}

/** Leads a gamepad to the search from anywhere. On a keyboard the button is a letter. */
function ToggleDrawerShortcut({ onClick }: { onClick: () => void }) {
  const { t } = useLocalization('AddFriendRoute')
  // The shortcut stays mounted for other inputs and is disabled instead, so it follows a change of
  // device while the screen is open.
  const options = useFacetMap(
    (isGamepad) => ({ button: ButtonType.Y, inputLegend: t('.search'), disabled: !isGamepad }),
    [t],
    [useIsFocusInputGamepad()],
  )
  return <LandmarkShortcut options={options} onClick={onClick} />
}
