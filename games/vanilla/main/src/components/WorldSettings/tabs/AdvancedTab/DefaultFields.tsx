/*
 * Shows the settings that do not depend on a choice of generator, from simple rule switches to
 * respawn radius and simulation distance. The choices that belong to creation come first for a new
 * world and last for one being edited, where they are locked. Each switch reads and writes one
 * named field of advancedData through useSetting. Hardcore mode and templates change what is shown
 * or can be pressed, but do not write to the settings.
 */
import { DeferredMount, DeferredMountWithCallback } from '@pallix/deferred-mount'
import { UNLOCKS_RECIPES_FEATURE_FLAG } from '@pallix/engine'
import { SectionHeader, Switch } from '@pallix/ui'
import { Mount, useFacetMap } from '@pallix/vessa'
import { useFeatureFlag, useLocalization } from '@vanilla/engine'
import { useWorldMode } from '../../contexts'
import { useAchievementsNarration } from '../../useAchievementsNarration'
import { useSetting } from '../../useSetting'
import type { AdvancedTabProps } from './props'
import { useCanChooseGenerator } from './GeneratorTypeDropdown'
import { RespawnRadius } from './RespawnRadius'
import { SimulationDistanceToggles } from './SimulationDistanceToggles'

type DefaultFieldsProps = Pick<
  AdvancedTabProps,
  | 'advancedData'
  | 'isUsingTemplate'
  | 'isLockedTemplate'
  | 'achievementsDisabledMessages'
  | 'isEditorWorld'
  | 'isHardcoreMode'
>

/** The name of a field is what the keys of its texts begin with. */
const rules = [
  'showCoordinates',
  'showDaysPlayed',
  'recipesUnlock',
  'firesSpreads',
  'tntExplodes',
  'respawnBlocksExplode',
  'mobLoot',
  'naturalRegeneration',
  'tileDrops',
  'immediateRespawn',
] as const

/** The settings that every world has. */
export function DefaultFields(props: DefaultFieldsProps) {
  const { t } = useLocalization('CreateNewWorld.advanced')
  const { advancedData, isUsingTemplate, isLockedTemplate } = props
  // Hides a single rule, recipesUnlock, when it is off. The other rules are listed regardless.
  const canUnlockRecipes = useFeatureFlag(UNLOCKS_RECIPES_FEATURE_FLAG)
  // Places the same block at one of two ends, so exactly one of the two conditions below holds.
  const isEditing = useWorldMode() === 'edit'
  return (
    <>
      {!isEditing && <CreationSwitches {...props} />}
      <Mount when={props.isEditorWorld}>
        <DeferredMount>
          <SectionHeader
            title={t('.exportSettingsHeader')}
            description={t('.exportSettingsDescription')}
          />
        </DeferredMount>
      </Mount>
      {rules
        .filter((rule) => rule !== 'recipesUnlock' || canUnlockRecipes)
        .map((rule) => (
          <DeferredMount key={rule}>
            <RuleSwitch advancedData={advancedData} rule={rule} />
          </DeferredMount>
        ))}
      <DeferredMount>
        <RespawnRadius
          label={t('.respawnRadiusLabel')}
          description={t('.respawnRadiusDescription')}
          placeholder={t('.respawnRadiusPlaceholder')}
          disabled={isUsingTemplate}
          advancedData={advancedData}
        />
      </DeferredMount>
      <DeferredMountWithCallback>
        <SimulationDistanceToggles
          title={t('.simulationDistanceTitle')}
          disabled={isLockedTemplate}
          advancedData={advancedData}
        />
      </DeferredMountWithCallback>
      {isEditing && <CreationSwitches {...props} />}
    </>
  )
}

/**
 * One name does three jobs: it is the field in the settings, the React key in the list and the
 * start of the text keys. For 'mobLoot' the texts are '.mobLootTitle' and '.mobLootDescription',
 * so a new rule needs both texts as well as the field.
 */
function RuleSwitch({
  advancedData,
  rule,
}: Pick<DefaultFieldsProps, 'advancedData'> & { rule: (typeof rules)[number] }) {
  const { t } = useLocalization('CreateNewWorld.advanced')
  const [value, change] = useSetting(advancedData, rule)
  return (
    <Switch
      title={t(`.${rule}Title`)}
      description={t(`.${rule}Description`)}
      value={value}
      onChange={change}
    />
  )
}

/** What only a world that is still to be made can be given, and a template has decided already. */
function CreationSwitches(props: DefaultFieldsProps) {
  const isEditing = useWorldMode() === 'edit'
  // The opposite of the condition that shows the generator dropdown. It is true in edit mode, so a
  // stored world still shows whether it is flat.
  const hasFlatWorld = useFacetMap(
    (canChooseGenerator) => !canChooseGenerator,
    [],
    [useCanChooseGenerator(props.isEditorWorld)],
  )
  // Locked for either reason: a world without a template that is being edited gives false || true,
  // so its switches can be read but not moved.
  const isDecided = useFacetMap(
    (isUsingTemplate) => isUsingTemplate || isEditing,
    [isEditing],
    [props.isUsingTemplate],
  )
  return (
    <>
      <Mount when={hasFlatWorld}>
        <DeferredMount>
          <FlatWorldSwitch {...props} isDecided={isDecided} />
        </DeferredMount>
      </Mount>
      <DeferredMount>
        <BeginnersSwitch {...props} isDecided={isDecided} help="startWithMap" />
      </DeferredMount>
      <DeferredMount>
        <BeginnersSwitch {...props} isDecided={isDecided} help="bonusChest" />
      </DeferredMount>
    </>
  )
}

interface CreationSwitchProps extends DefaultFieldsProps {
  /**
   * Worked out once in CreationSwitches and shared by its switches, rather than handed in with the
   * props of the tab.
   */
  isDecided: DefaultFieldsProps['isUsingTemplate']
}

/**
 * Besides being locked, this switch gets narration props made from the reasons why achievements
 * are off, which the beginners' switches do not.
 */
function FlatWorldSwitch({
  advancedData,
  achievementsDisabledMessages,
  isDecided,
}: CreationSwitchProps) {
  const { t } = useLocalization('CreateNewWorld.advanced')
  const [value, change] = useSetting(advancedData, 'useFlatWorld')
  return (
    <Switch
      title={t('.useFlatWorldTitle')}
      description={t('.useFlatWorldDescription')}
      value={value}
      onChange={change}
      disabled={isDecided}
      {...useAchievementsNarration({ achievementsDisabledMessages })}
    />
  )
}

/** Hardcore players begin without help. */
function BeginnersSwitch({
  advancedData,
  isHardcoreMode,
  isDecided,
  help,
}: CreationSwitchProps & { help: 'startWithMap' | 'bonusChest' }) {
  const { t } = useLocalization('CreateNewWorld.advanced')
  // Holds the player's own choice, which hardcore mode hides but does not erase. With true stored,
  // hardcore shows false and locks the switch; when the mode ends, the switch shows true again.
  // Writing the shown value back would lose that choice.
  const [stored, change] = useSetting(advancedData, help)
  return (
    <Switch
      title={t(`.${help}Title`)}
      description={t(`.${help}Description`)}
      value={useFacetMap(
        (stored, isHardcore) => stored && !isHardcore,
        [],
        [stored, isHardcoreMode],
      )}
      onChange={change}
      disabled={useFacetMap(
        (isDecided, isHardcore) => isDecided || isHardcore,
        [],
        [isDecided, isHardcoreMode],
      )}
    />
  )
}
