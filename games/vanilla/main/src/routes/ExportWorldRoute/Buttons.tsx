/*
 * Draws the cancel and export buttons of the export form, in that order. The narration numbers
 * them 1 of 2 and 2 of 2 by hand, so adding or moving a button means changing those numbers too.
 * What a press does is left to the two callbacks.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { Button } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, type Facet } from '@pallix/vessa'
import styles from './ExportWorldRoute.module.css'

export interface ButtonsProps {
  exportCallback: () => void
  cancelCallback: () => void
  isRegularExport: Facet<boolean>
}

export function Buttons({ exportCallback, cancelCallback, isRegularExport }: ButtonsProps) {
  const { t } = useLocalization('EditWorld.exportWorldFlow')
  // One facet serves both the visible text and the input legend, so the two change together when
  // the kind of export does.
  const exportLabel = useFacetMap(
    (isRegular) => t(isRegular ? '.exportButtonLabel' : '.exportTemplateButtonLabel'),
    [t],
    [isRegularExport],
  )
  return (
    <Panel>
      <div className={styles.row}>
        <Button
          horizontal
          linebreak
          inputLegend={t('.cancel')}
          narrationSuffix={joinNarration(t('.buttonsEnumaration', ['1', '2']), t('.cancelHint'))}
          onClick={cancelCallback}
        >
          {t('.cancel')}
        </Button>
        <Spacing size={2} />
        <Button
          horizontal
          linebreak
          variant="primary"
          inputLegend={exportLabel}
          narrationSuffix={t('.buttonsEnumaration', ['2', '2'])}
          onClick={exportCallback}
        >
          {exportLabel}
        </Button>
      </div>
    </Panel>
  )
}
