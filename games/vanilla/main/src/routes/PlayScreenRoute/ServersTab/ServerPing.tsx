/*
 * Shows an icon and a text for the ping of a server, both looked up through pingOf, which treats a
 * status it does not know as unavailable. While there is no icon to show, an animation takes its
 * place.
 */
import { useLocalization } from '@pallix/localization'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Spritesheet, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { NO_VALUE, useFacetMap, useFacetUnwrap, type Facet } from '@pallix/vessa'
import type { WorldPingStatus } from '@vanilla/engine'
import pingAnimation from '../../../images/servers/ping-animation.png'
import { pingOf } from './pings'
import styles from './ServersTab.module.css'

/** How good the connection to a server is. */
export function ServerPing({ pingStatus }: { pingStatus: Facet<WorldPingStatus> }) {
  const { t } = useLocalization('PlayScreen.ServerPing')
  const { dimmer } = useSemanticVariants()
  // The icon is a component, so it has to be unwrapped to a plain value before it can be rendered.
  // It is NO_VALUE before the facet has answered and undefined for an unavailable ping; both lead
  // to the animation.
  const Icon = useFacetUnwrap(useFacetMap((status) => pingOf(status).Icon, [], [pingStatus]))
  return (
    <div className={styles.status}>
      <div className={styles.ping}>
        {Icon === NO_VALUE || Icon === undefined ? <PingAnimation /> : <Icon />}
      </div>
      <Spacing size={1} />
      <Typography type="body" variant={dimmer}>
        {useFacetMap((status) => t(pingOf(status).label), [t], [pingStatus])}
      </Typography>
    </div>
  )
}

const PingAnimation = () => (
  <Spritesheet
    src={pingAnimation}
    frames={6}
    duration={700}
    width={11.2}
    height={2}
    repeat="infinite"
    imageRendering="pixelated"
  />
)
