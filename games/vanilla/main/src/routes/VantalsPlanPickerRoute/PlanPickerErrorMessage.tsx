/*
 * Shows a title, a text, a picture and a single button when there are no prices to show. It keeps
 * no state of its own: a press runs the `onClick` that the parent hands in.
 */
import { useLocalization } from '@pallix/localization'
import { EmptyStateMessage } from '@pallix/ui'
import { useVantalsEmptyStateImageClass } from '../../components/messageArt'
import art from '../../images/vantals/Marketplace-Error.png'

/** The prices have not come. */
export function PlanPickerErrorMessage({ onClick }: { onClick: () => void }) {
  const { t } = useLocalization('VantalsPlanPickerScreen')
  return (
    <EmptyStateMessage
      title={t('.error.title')}
      text={t('.error.body')}
      imgSrc={art}
      imgClass={useVantalsEmptyStateImageClass()}
      buttons={[{ text: t('.error.button'), inputLegend: t('.error.button'), onClick }]}
    />
  )
}
