import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { GlassPane, NavigationBarLayout, Typography } from '@pallix/ui'

/** The frame of a creation that leads through its settings. Nothing opens it yet. */
export function GuidedCreateWorldRoute() {
  const { t } = useLocalization('GuidedCreateWorldRoute')
  const { goBack } = useRouterAPI()
  return (
    <GlassPane>
      <NavigationBarLayout
        gamepadAlias="guided-create-world-route"
        onBackButton={goBack}
        center={<Typography type="header5A">{t('.title')}</Typography>}
      />
    </GlassPane>
  )
}
