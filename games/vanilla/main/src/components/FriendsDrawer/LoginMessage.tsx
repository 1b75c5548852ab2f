/*
 * Asks for a sign-in with a title, an animated picture, a line of text and one button. Title and
 * text are joined into one narration for the whole block, and the button asks for the focus by
 * itself. A press is reported to telemetry first and then leaves for the sign-in route.
 */
import { useCallback } from 'react'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Button, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useButtonTelemetry } from '@vanilla/ui'
import movingPicture from '../../images/friendsDrawer/Sign-in_Prompts_Friends Animated.png'
import picture from '../../images/friendsDrawer/Sign-in_Prompts_Friends.png'
import { AnimatedImage } from '../AnimatedImage'
import styles from './FriendsDrawer.module.css'

/** Asks the player to sign in, without which there are no friends. */
export function LoginMessage() {
  const { t } = useLocalization('FriendsDrawer.notLoggedInMessage')
  const { dimmest } = useSemanticVariants()
  const { replace } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  const signIn = useCallback(() => {
    // The evaluation of the presses knows the screen by this spelling.
    reportButton({ screen: 'FriensdDrawer', button: 'SignIn' })
    // Replaces the route instead of pushing one, so the screen under the drawer does not stay in
    // the history behind the sign-in. The query tells the sign-in which prompt the player came
    // from.
    replace('/sign-in?signInSource=SignInOnFriendsDrawer_PallixUI')
  }, [reportButton, replace])
  return (
    <NarrationContext text={[t('.title'), t('.text')].join(NARRATION_SEPARATOR)}>
      <div className={styles.message}>
        <Typography type="secondaryButton" role="neutral80" align="center">
          {t('.title')}
        </Typography>
        <Spacing size={4} />
        <AnimatedImage gifSrc={movingPicture} imageSrc={picture} className={styles.scene} />
        <Spacing size={4} />
        <Typography type="captionShort" variant={dimmest} align="center">
          {t('.text')}
        </Typography>
        <Spacing size={4} />
        <Button variant="primary" inputLegend={t('.inputLegend')} autofocus onClick={signIn}>
          {t('.button')}
        </Button>
      </div>
    </NarrationContext>
  )
}
