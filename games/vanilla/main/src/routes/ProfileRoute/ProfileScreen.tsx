/*
 * Shows a profile under a title about its owner, or an error across the full width instead. The
 * choice is made by useRouteError, one level above the errors that ProfileContent finds for itself
 * and shows beside the card. Loading again is only offered at this level, so onRetryLoad goes to
 * the error and not to the content.
 */
import { useLocalization } from '@pallix/localization'
import { Grid } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import { ProfileError } from '@vanilla/engine'
import { VanillaScreenLayout } from '@vanilla/ui'
import { PLAYER_CARD_SCROLL_VIEW } from './aliases'
import { ProfileContent, type ProfileContentProps } from './ProfileContent'
import { useRouteError } from './profileErrors'
import { ProfileErrorMessage } from './ProfileErrorMessage'
import { useOwnerTitle } from './useOwnerTitle'

export interface ProfileScreenProps extends ProfileContentProps {
  platformId: Facet<string>
  onRetryLoad: () => void
}

/** The profile itself, or what keeps the player from seeing anything of it. */
export function ProfileScreen({ platformId, onRetryLoad, ...content }: ProfileScreenProps) {
  // The rest of the props goes on to ProfileContent whole, so a prop added there needs no change
  // here.
  const { profileFacet, zuid } = content
  const { t } = useLocalization('ProfileRoute')
  const error = useRouteError(profileFacet)
  // While this is true ProfileContent is not mounted, so neither its report of a loaded profile
  // nor its focus on the card can happen behind the error.
  const hasError = useFacetMap((error) => error !== ProfileError.None, [], [error])
  return (
    <VanillaScreenLayout
      title={useOwnerTitle(t, { profileFacet, zuid, platformId })}
      screenAnalyticsId="Profile"
      gamepadAlias="profile-route"
      delegateByAlias={PLAYER_CARD_SCROLL_VIEW}
    >
      {() => (
        <>
          <Mount when={hasError}>
            <FullWidthError error={error} zuid={zuid} onRetryLoad={onRetryLoad} />
          </Mount>
          <Mount when={hasError} condition={false}>
            <ProfileContent {...content} />
          </Mount>
        </>
      )}
    </VanillaScreenLayout>
  )
}

interface FullWidthErrorProps {
  error: Facet<ProfileError>
  zuid: Facet<string>
  onRetryLoad: () => void
}

/**
 * The empty columns centre the message: 1 + 10 + 1 in a wide window, while in a narrow one the
 * sides shrink to 0 and the message takes all 8.
 */
const FullWidthError = ({ error, zuid, onRetryLoad }: FullWidthErrorProps) => (
  <Grid narrowBreakpointWidth={70}>
    <Grid.Row fullHeight>
      <Grid.Column wideSize={1} narrowSize={0} />
      <Grid.Column wideSize={10} narrowSize={8}>
        <Spacing size={2} />
        <ProfileErrorMessage errorMessage={error} zuid={zuid} onRetryLoad={onRetryLoad} />
      </Grid.Column>
      <Grid.Column wideSize={1} narrowSize={0} />
    </Grid.Row>
  </Grid>
)
