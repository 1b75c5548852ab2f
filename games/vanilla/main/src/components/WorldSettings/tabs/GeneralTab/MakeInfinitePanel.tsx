/*
 * Explains that the world can be made infinite and offers a button for it. The work is left to
 * onMakeWorldInfinite. GeneralTab shows this only for an edited world of the legacy generator.
 */
import { useLocalization } from '@pallix/localization'
import { Button } from '@pallix/ui'
import { Panel, PanelDescription, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import type { WorldSettingsProps } from '../../props'

/** Old worlds have an end, which can be taken away. */
export function MakeInfinitePanel({
  onMakeWorldInfinite,
}: Pick<WorldSettingsProps, 'onMakeWorldInfinite'>) {
  const { t } = useLocalization('CreateNewWorld.general')
  // The button stands above its explanation.
  return (
    <Panel>
      <PanelLabel>{t('.makeInfiniteHeader')}</PanelLabel>
      <Spacing size={2} />
      <Button inputLegend={t('.makeInfiniteButton')} waitsToBeRead onClick={onMakeWorldInfinite}>
        {t('.makeInfiniteButton')}
      </Button>
      <Spacing size={2} />
      <PanelDescription>{t('.makeInfiniteDescription')}</PanelDescription>
    </Panel>
  )
}
