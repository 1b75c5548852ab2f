/*
 * Shows the seed of a world, with or without a button beside it. For a new world the button opens
 * the seed templates; for a stored one it copies the seed, and the text cannot be edited. What is
 * typed goes to the route's onSeedValueChange and is not written to advancedData here.
 */
import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { clipboardFacet, GeneratorType, useLocalization } from '@vanilla/engine'
import { useNotify } from '../../../../hooks'
import { VanillaTextField } from '../../../VanillaTextField'
import { MAX_SEED_LENGTH } from '../../constants'
import { useWorldMode } from '../../contexts'
import { useCanChooseGenerator } from './GeneratorTypeDropdown'
import type { AdvancedTabProps } from './props'

export interface WorldSeedFieldProps extends Pick<
  AdvancedTabProps,
  'advancedData' | 'isEditorWorld' | 'onSeedValueChange' | 'isSeedChangeLocked'
> {
  /** Has a button beside the text: to seeds worth seeing, or, for a stored world, to copy its own. */
  showSeedTemplates: boolean
}

/** The text that a world grows from. Once the world is there, it can only be read. */
export function WorldSeedField({
  advancedData,
  isEditorWorld,
  onSeedValueChange,
  isSeedChangeLocked,
  showSeedTemplates,
}: WorldSeedFieldProps) {
  const { t } = useLocalization('CreateNewWorld.advanced')
  const { t: tAll } = useLocalization('CreateNewWorld.all')
  const { push } = useRouterAPI()
  // Called in every mode, though only editing uses the result, because hooks may not depend on a
  // condition.
  const copySeed = useCopySeed({ advancedData })
  const isEditing = useWorldMode() === 'edit'
  // Shared by both forms of the field. The generator counts only where it can be chosen: an editor
  // world being created with the Flat type locks the seed, while elsewhere the type is ignored and
  // only isSeedChangeLocked decides.
  const field = {
    label: t('.worldSeedLabel'),
    description: t('.worldSeedDescription'),
    maxLength: MAX_SEED_LENGTH,
    value: useFacetMap(({ worldSeed }) => worldSeed, [], [advancedData]),
    onChange: onSeedValueChange,
    disabled: useFacetMap(
      // Flat and empty worlds are the same with every seed.
      (isLocked, canChooseGenerator, { generatorType }) =>
        isLocked || (canChooseGenerator && generatorType !== GeneratorType.Overworld),
      [],
      [isSeedChangeLocked, useCanChooseGenerator(isEditorWorld), advancedData],
    ),
    disabledNarrationSuffix: tAll('.narrationSuffixTemplateLocked'),
  }
  // Has to stay below the hooks above, so that each render calls the same ones.
  if (!showSeedTemplates) {
    return <VanillaTextField {...field} placeholder={t('.worldSeedPlaceholder')} />
  }
  const buttonText = t(isEditing ? '.worldSeedCopyButton' : '.worldSeedButton')
  // textDisabled locks only the text while editing, apart from the disabled facet in field, since
  // the copy button is meant for exactly that mode.
  return (
    <VanillaTextField.WithButton
      {...field}
      textDisabled={isEditing}
      placeholder={isEditing ? undefined : t('.worldSeedPlaceholder')}
      buttonText={buttonText}
      buttonInputLegend={buttonText}
      buttonNarrationHint={t('.narrationTemplatesButtonNarrationHint')}
      buttonOnClick={isEditing ? copySeed : () => push('/create-new-world/seed-templates')}
    />
  )
}

function useCopySeed({ advancedData }: Pick<AdvancedTabProps, 'advancedData'>) {
  const { t } = useLocalization('CreateNewWorld.advanced')
  const notify = useNotify()
  // Takes the seed from the facet, not from the text field, so what is copied is the seed that the
  // settings hold.
  return useFacetCallback(
    ({ worldSeed }, clipboard) =>
      () => {
        clipboard.copyToClipboard(worldSeed)
        notify(t('.copyToClipboard'))
      },
    [notify, t],
    [advancedData, useSharedFacet(clipboardFacet)],
  )
}
