/*
 * Turns the reason for a failed join into a translated sentence and offers it twice, as a banner
 * and as narration around the page. Both ways take the same facet and go through useErrorText, so
 * what is shown and what is read aloud cannot drift apart. A null means that there is no error.
 */
import { useCallback, type ReactNode } from 'react'
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { Banner, Grid } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, With, type Facet } from '@pallix/vessa'
import { VantalsJoinVantalError } from '@vanilla/engine'

/**
 * Compare with null and not by truthiness, since a reason can have the number 0.
 */
type JoinError = Facet<VantalsJoinVantalError | null>

/** Why the player has not become a member. */
export const JoinVantalsServerError = ({ error }: { error: JoinError }) => (
  <With data={error}>
    {(error) => (
      <Grid.Row>
        <Grid.Column wideSize={1} narrowSize={0} />
        <Grid.Column wideSize={10} narrowSize={8}>
          <Spacing size={2} />
          <ErrorBanner error={error} />
        </Grid.Column>
        <Grid.Column wideSize={1} narrowSize={0} />
      </Grid.Row>
    )}
  </With>
)

/**
 * A component of its own, so that the hook runs in a component and not in the function handed to
 * With.
 */
const ErrorBanner = ({ error }: { error: JoinError }) => (
  <Banner role="noticeTint">
    <Banner.Text>{useErrorText(error)}</Banner.Text>
  </Banner>
)

interface JoinVantalsServerErrorNarrationContextProps {
  error: JoinError
  children: ReactNode
}

/** Says it as well. */
export const JoinVantalsServerErrorNarrationContext = ({
  error,
  children,
}: JoinVantalsServerErrorNarrationContextProps) => (
  <NarrationContext text={useErrorText(error)}>{children}</NarrationContext>
)

/**
 * The result stays a facet, so the text follows the error. Null has to be handled here because the
 * narration context wraps the page even when nothing has gone wrong.
 */
function useErrorText(error: JoinError): Facet<string> {
  const getErrorMessage = useGetErrorMessage()
  return useFacetMap(
    (error) => (error === null ? '' : getErrorMessage(error)),
    [getErrorMessage],
    [error],
  )
}

/**
 * The value type admits undefined, which makes the compiler ask for a fallback at the lookup.
 * ALREADY_MEMBER finds '.alreadyMember'; a number without an entry finds undefined and ends as
 * '.unknownError'. A new reason therefore needs an entry here to get its own text.
 */
const keys: Record<number, string | undefined> = {
  [VantalsJoinVantalError.ALREADY_MEMBER]: '.alreadyMember',
  [VantalsJoinVantalError.VANTAL_EXPIRED]: '.vantalExpired',
  [VantalsJoinVantalError.VANTAL_CLOSED]: '.vantalClosed',
  [VantalsJoinVantalError.MEMBER_OF_TOO_MANY_VANTALS]: '.memberOfTooManyVantals',
  [VantalsJoinVantalError.BAD_INVITE]: '.badInvite',
  [VantalsJoinVantalError.BLOCKED_INVITE]: '.blockedInvite',
  [VantalsJoinVantalError.UNEXPECTED_SERVER_RESPONSE]: '.unexpectedServerResponse',
  [VantalsJoinVantalError.ANONYMOUS_ACCOUNT]: '.anonymousAccount',
}

/**
 * The function keeps its identity while t does, which matters because useErrorText lists it as a
 * dependency of its mapping.
 */
function useGetErrorMessage() {
  const { t } = useLocalization('JoinVantalsServerError')
  return useCallback((error: VantalsJoinVantalError) => t(keys[error] ?? '.unknownError'), [t])
}
