/*
 * Shows the days, hours and minutes that are left until an end date and recounts them every
 * minute. The effect writes into a facet and the text maps from it, so a tick needs no new render
 * of the component.
 */
import { useLocalization } from '@pallix/localization'
import { Typography } from '@pallix/typography'
import { IconClock } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetEffect, useFacetMap, useFacetState, type Facet } from '@pallix/vessa'
import styles from './BannedMessage.module.css'
import { calculateTimeRemaining, type TimeRemaining } from './expiration'

const MINUTE = 60 * 1000

/** How long a suspension still lasts. */
export function CountdownTimer({ endDate }: { endDate: Facet<string> }) {
  const { t } = useLocalization('PlayScreen.SuspendedMessage')
  const [remaining, setRemaining] = useFacetState<TimeRemaining>({
    days: '0',
    hours: '0',
    minutes: '0',
  })
  useFacetEffect(
    (endDate) => {
      // Runs once right away, since the interval first fires after a full minute and the zeros
      // would stand until then.
      const update = () => setRemaining(calculateTimeRemaining(endDate))
      update()
      const timer = setInterval(update, MINUTE)
      // Runs when the end date changes or the timer unmounts, so that no old interval goes on
      // writing the time left until a former date.
      return () => clearInterval(timer)
    },
    [setRemaining],
    [endDate],
  )
  return (
    <div className={styles.countdown}>
      <IconClock />
      <Spacing size={2} />
      <Typography type="body">
        {useFacetMap(
          ({ days, hours, minutes }) => t('.timer', [days, hours, minutes]),
          [t],
          [remaining],
        )}
      </Typography>
    </div>
  )
}
