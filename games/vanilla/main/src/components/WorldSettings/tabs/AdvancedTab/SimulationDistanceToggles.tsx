/*
 * Offers the simulation distances that the game reports as toggles, and stores the chosen one in
 * advancedData. Where there is nothing to choose between, a fallback list is shown, locked and
 * with another description.
 */
import { useNotifyMountComplete } from '@pallix/deferred-mount'
import { map } from '@pallix/gameface-hacks'
import { Toggles } from '@pallix/ui'
import { useFacetMap, useFacetMemo, useSharedFacet, type Facet } from '@pallix/vessa'
import { simulationDistanceFacet, useLocalization } from '@vanilla/engine'
import { CHUNK_BLOCK_SIZE, FALLBACK_SIMULATION_DISTANCES } from '../../constants'
import { useSetting } from '../../useSetting'
import type { AdvancedTabProps } from './props'

interface SimulationDistanceTogglesProps extends Pick<AdvancedTabProps, 'advancedData'> {
  title: string
  disabled: Facet<boolean>
}

/** How far from the players the world goes on living. */
export function SimulationDistanceToggles({
  title,
  disabled,
  advancedData,
}: SimulationDistanceTogglesProps) {
  const { t } = useLocalization('CreateNewWorld.advanced')
  const [distance, setDistance] = useSetting(advancedData, 'simulationDistance')
  const distances = useFacetMap(
    ({ simulationDistanceOptions }) => simulationDistanceOptions,
    [],
    [useSharedFacet(simulationDistanceFacet)],
  )
  // Built anew when the reported distances or the translation change.
  const options = useFacetMemo(
    (distances) => {
      // One distance is no choice, and is treated like none: [4] or [] gives the fallback list,
      // while [4, 6] is offered as it is. The same limit locks the toggles below, so both places
      // must change together.
      const [offered, description] =
        distances.length > 1
          ? [distances, '.simulationDistanceDescription']
          : [FALLBACK_SIMULATION_DISTANCES, '.simulationDistanceDescriptionOnlyOne']
      // The stored value and the label use the distance itself. The description gets it twice,
      // first multiplied by CHUNK_BLOCK_SIZE to give blocks, and then unchanged.
      return map(offered, (distance) => ({
        value: distance,
        label: t('.simulationDistanceOption', [String(distance)]),
        description: t(description, [String(distance * CHUNK_BLOCK_SIZE), String(distance)]),
      }))
    },
    [t],
    [distances],
  )
  // A locked template disables the toggles even when there are several distances. The mount
  // callback goes with the DeferredMountWithCallback that DefaultFields puts around this
  // component.
  return (
    <Toggles
      title={title}
      options={options}
      value={distance}
      onChange={setDistance}
      disabled={useFacetMap(
        (distances, isDisabled) => distances.length <= 1 || isDisabled,
        [],
        [distances, disabled],
      )}
      wrapToggleText
      onMountComplete={useNotifyMountComplete()}
    />
  )
}
