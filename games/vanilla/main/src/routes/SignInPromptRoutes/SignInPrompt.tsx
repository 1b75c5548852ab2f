/*
 * Renders one sign-in modal from a record of props. The wording holds translation keys, some of
 * them chosen by a function of the platform, and they become text here through the prompt's own
 * namespace. The picture is picked separately, still or animated. The three ways out share one
 * hook, which reads the route's query to learn whether the player should go on to another address.
 */
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { useRouteQuery, useRouterAPI } from '@pallix/router'
import { Button, Modal } from '@pallix/ui'
import { Image, useScreenAnimationEnabled } from '@pallix/ui-primitive'
import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FeatureFlag, useFeatureFlag } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { clsx } from 'clsx'
import type { SignInPromptProps } from './prompts'
import styles from './SignInPrompt.module.css'

/** Tells what an account is good for, and leads to the game's sign-in screen or back. */
export function SignInPrompt({
  namespace,
  signInAlias,
  art,
  wording,
  alternateWording = wording,
  ...ways
}: SignInPromptProps) {
  const { t } = useLocalization(namespace)
  // The flag changes nothing for a prompt without `alternateWording`, because the default makes
  // both choices the same object.
  const hasOtherWords = useFeatureFlag(FeatureFlag.EnableAlternateKELOCopy)
  const { header, prompt, list, closing } = hasOtherWords ? alternateWording : wording
  const device = useSharedFacet(deviceInformationFacet)
  // `prompt` and `list` are dependencies because a change of the flag swaps the functions
  // themselves, not just their results.
  const promptText = useFacetMap(({ platform }) => t(prompt(platform)), [t, prompt], [device])
  const listTexts = useFacetMap(
    ({ platform }) => list(platform).map((key) => t(key)),
    [t, list],
    [device],
  )
  const { signIn, later, close } = useWaysOut(ways)

  return (
    <Modal defaultFocusAlias={signInAlias}>
      <Modal.Header onClose={close}>{t(header)}</Modal.Header>
      <Modal.Content>
        <Art {...art} />
        <Modal.Text gamepadIndex={0} narrationText={promptText}>
          {promptText}
        </Modal.Text>
        <Modal.List gamepadIndex={1} items={listTexts} />
        {closing && (
          <Modal.Text gamepadIndex={2} narrationText={t(closing)}>
            {t(closing)}
          </Modal.Text>
        )}
      </Modal.Content>
      <Modal.Buttons horizontal>
        <Button
          horizontal
          linebreak
          gamepadIndex={0}
          onClick={later}
          inputLegend={t('.laterButton')}
        >
          {t('.laterButton')}
        </Button>
        <Button
          horizontal
          linebreak
          variant="primary"
          gamepadIndex={1}
          gamepadAlias={signInAlias}
          autofocus
          onClick={signIn}
          inputLegend={t('.signInButton')}
        >
          {t('.signInButton')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
}

/** Moves only where the player and the game let it. */
function Art({ still, animated, isSmall, isCentred = true }: SignInPromptProps['art']) {
  // The flag turns animation off, so it is negated here. One refusal, from the flag or from the
  // animation setting, is enough for the still picture.
  const mayMove = !useFeatureFlag(FeatureFlag.DisableAnimatedSignInScreens)
  const src = useFacetMap(
    (isAnimated) => (isAnimated && mayMove ? animated : still),
    [mayMove, animated, still],
    [useScreenAnimationEnabled()],
  )
  return (
    <div className={clsx(isCentred && styles.centred, !isSmall && styles.spare)}>
      <Image
        src={src}
        className={isSmall ? styles.smallArt : styles.art}
        imageRendering="pixelated"
      />
    </div>
  )
}

/** Each way reports itself first, then leads on. */
function useWaysOut({
  screen,
  signInScreen = screen,
  signInSource,
  redirects,
}: Pick<SignInPromptProps, 'screen' | 'signInScreen' | 'signInSource' | 'redirects'>) {
  const { replace, goBack } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  const query = useRouteQuery()

  const signIn = useFacetCallback(
    (query) => () => {
      reportButton({ screen: signInScreen, button: 'SignIn' })
      // Either value of `redirects` is enough for signing in; turning the prompt down asks for
      // "always".
      const redirectTo = redirects ? query.get('redirectTo') : null
      // The address is encoded so that its own `?` and `&` do not break up the new query:
      // `/play?tab=1` is passed on as `&redirectTo=%2Fplay%3Ftab%3D1`.
      const goOn = redirectTo === null ? '' : `&redirectTo=${encodeURIComponent(redirectTo)}`
      // Replacing the route keeps the prompt out of the history, so going back from the sign-in
      // screen does not lead to it again.
      replace(`/sign-in?signInSource=${signInSource}${goOn}`)
    },
    [reportButton, signInScreen, redirects, replace, signInSource],
    [query],
  )
  // "Maybe later" and "Close" differ only in the name they report, so the button's name is bound
  // first and the query comes after it.
  const leave = (button: string) => (query: URLSearchParams) => () => {
    reportButton({ screen, button })
    // This is `false` without "always" and `null` if the address names no target. Both are falsy,
    // as is an empty target, and end in `goBack`.
    const redirectTo = redirects === 'always' && query.get('redirectTo')
    if (redirectTo) replace(redirectTo)
    else goBack()
  }
  // `leave` is new on each render and therefore not listed; what it reads is. Anything more that
  // it comes to read belongs here too.
  const dependencies = [reportButton, screen, redirects, replace, goBack]
  return {
    signIn,
    later: useFacetCallback(leave('MaybeLater'), dependencies, [query]),
    close: useFacetCallback(leave('Close'), dependencies, [query]),
  }
}
