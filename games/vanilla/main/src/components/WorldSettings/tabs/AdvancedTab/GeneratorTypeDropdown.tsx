/*
 * Decides whether a new world may choose its generator, and offers the normal, flat and void ones.
 * The condition is a hook of its own because the tab, the flat world switch and the seed field
 * depend on it too. The chosen type is stored in advancedData, where the seed field reads it.
 */
import { Dropdown } from '@pallix/ui'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { GeneratorType, useFeatureFlag, useLocalization } from '@vanilla/engine'
import { EDITOR_GENERATOR_TYPE_DROPDOWN_FEATURE_FLAG } from '@vanilla/engine-editor'
import { useMemo } from 'react'
import { useWorldMode } from '../../contexts'
import { useSetting } from '../../useSetting'
import type { AdvancedTabProps } from './props'

/** New worlds for the game's editor can have another ground than the usual one. */
export function useCanChooseGenerator(isEditorWorld: Facet<boolean>) {
  const hasChoice = useFeatureFlag(EDITOR_GENERATOR_TYPE_DROPDOWN_FEATURE_FLAG)
  const isCreating = useWorldMode() === 'create'
  // All three must hold. The mode and the feature flag are plain values and so are listed as
  // dependencies, while isEditorWorld is followed as a facet.
  return useFacetMap(
    (isEditorWorld) => isEditorWorld && isCreating && hasChoice,
    [isCreating, hasChoice],
    [isEditorWorld],
  )
}

/**
 * Does not check whether a choice is allowed; whoever mounts it has to ask useCanChooseGenerator
 * first.
 */
export function GeneratorTypeDropdown({ advancedData }: Pick<AdvancedTabProps, 'advancedData'>) {
  const { t } = useLocalization('CreateNewWorld.advanced')
  const [generatorType, setGeneratorType] = useSetting(advancedData, 'generatorType')
  // Keeps the same array between renders until the translation function changes.
  const options = useMemo(
    () => [
      {
        value: GeneratorType.Overworld,
        label: t('.vanillaWorldGeneratorLabel'),
        description: t('.vanillaWorldGeneratorDescription'),
      },
      {
        value: GeneratorType.Flat,
        label: t('.flatWorldGeneratorLabel'),
        description: t('.flatWorldGeneratorDescription'),
      },
      {
        value: GeneratorType.Void,
        label: t('.voidWorldGeneratorLabel'),
        description: t('.voidWorldGeneratorDescription'),
      },
    ],
    [t],
  )
  return (
    <Dropdown
      label={t('.generatorTypeLabel')}
      options={options}
      value={generatorType}
      onChange={setGeneratorType}
    />
  )
}
