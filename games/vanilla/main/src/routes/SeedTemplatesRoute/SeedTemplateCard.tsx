/*
 * Draws a seed template as a card that hands the whole template back when it is clicked. Picture,
 * title and click handler all derive from the one template facet, so they change together.
 */
import { useLocalization } from '@pallix/localization'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Card, Typography } from '@pallix/ui'
import { AspectRatio, Image } from '@pallix/ui-primitive'
import { useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import type { SeedTemplate } from '@vanilla/engine'
import placeholder from '../../images/templates/seed-placeholder.png'

export interface SeedTemplateCardProps {
  template: Facet<SeedTemplate>
  /**
   * Gets the template that the facet holds at the click, not only its id or title.
   */
  onSelect: (template: SeedTemplate) => void
  inputLegend: string
}

/** A seed by its title and a picture of its world. */
export function SeedTemplateCard({ template, onSelect, inputLegend }: SeedTemplateCardProps) {
  const { t } = useLocalization('SeedTemplateCard')
  const { background } = useSemanticColors('neutral80')
  const title = useFacetMap(({ title }) => title, [], [template])
  // A template with an empty or missing image gets the placeholder. Only the placeholder is drawn
  // pixelated; a real picture keeps the default rendering, so both checks on `image` must agree.
  return (
    <Card
      inputLegend={inputLegend}
      narrationSuffix={t('.narrationSuffix')}
      onClick={useFacetCallback((template) => () => onSelect(template), [onSelect], [template])}
    >
      <Image
        src={useFacetMap(({ image }) => image || placeholder, [], [template])}
        imageRendering={useFacetMap(
          ({ image }) => (image ? undefined : 'pixelated'),
          [],
          [template],
        )}
        className={background.base}
        aspectRatio={AspectRatio['16:9']}
      />
      <Card.Information narrationText={title}>
        <Typography type="body">{title}</Typography>
      </Card.Information>
    </Card>
  )
}
