/*
 * Renders one section of experiments: a header, then a deferred switch for each feature. Both sit
 * in a narration context that names the section. The props that the switches share are passed
 * through unchanged, and only the feature differs between them.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { SectionHeader } from '@pallix/ui'
import { Map, useFacetMap, type Facet } from '@pallix/vessa'
import type { ExperimentalFeature } from '@vanilla/engine'
import { DynamicSwitch, type DynamicSwitchProps } from './DynamicSwitch'

interface DynamicSwitchListProps extends Omit<DynamicSwitchProps, 'experimentalFeature'> {
  item: Facet<{ title: string; description: string; features: ArrayLike<ExperimentalFeature> }>
  /**
   * Counts from 0, so 1 is added for narration.
   */
  index: number
  /** How many sections there are. */
  count: Facet<number>
}

/** The experiments of one kind. */
export function DynamicSwitchList({ item, index, count, ...props }: DynamicSwitchListProps) {
  const { t } = useLocalization('CreateNewWorld.experimentalFeatures')
  // The position is spoken only when there are several sections. Index 0 of 3 gives '1' and '3';
  // with a single section the condition yields false and no position text is passed to
  // joinNarration.
  const narrationText = useFacetMap(
    ({ title, description }, count) =>
      joinNarration(
        title,
        t('.narrationComponentTypeSectionHeader'),
        count > 1 && t('.sectionEnumeration', [String(index + 1), String(count)]),
        description,
      ),
    [t, index],
    [item, count],
  )
  // Title and description get facets of their own because the header takes them separately, while
  // the narration above joins them.
  const title = useFacetMap(({ title }) => title, [], [item])
  const description = useFacetMap(({ description }) => description, [], [item])
  return (
    <NarrationContext text={narrationText}>
      <DeferredMount>
        <SectionHeader title={title} description={description} />
      </DeferredMount>
      <Map array={useFacetMap(({ features }) => features, [], [item])}>
        {(feature) => (
          <DeferredMount>
            <DynamicSwitch {...props} experimentalFeature={feature} />
          </DeferredMount>
        )}
      </Map>
    </NarrationContext>
  )
}
