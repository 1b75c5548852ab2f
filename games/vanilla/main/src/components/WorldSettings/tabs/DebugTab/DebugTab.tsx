/*
 * Edits the game's debug settings: a flat underworld, a version override, and the biome for the
 * spawn or for the entire world. The controls read and write one shared facet, debugSettingsFacet,
 * through two small hooks, so a change in one control can disable another without any props
 * between them. The biome override takes precedence, disabling the three spawn controls while it
 * is on. File management appears only when an existing world is edited on Windows.
 */
import {
  DeferredMount,
  DeferredMountWithCallback,
  useNotifyMountComplete,
} from '@pallix/deferred-mount'
import { isWindowsPlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { filter, map, some } from '@pallix/gameface-hacks'
import { Dropdown, SectionHeader, Switch, Toggles, type DropdownProps } from '@pallix/ui'
import { Mount, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  BiomeDimension,
  debugSettingsFacet,
  type Biome,
  type DebugSettingsFacet,
} from '@vanilla/engine'
import { useRef } from 'react'
import { VanillaTextField } from '../../../VanillaTextField'
import { useWorldMode } from '../../contexts'
import type { NoticeProps, WorldSettingsProps } from '../../props'
import { useSetting } from '../../useSetting'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'
import { FileManagementSection } from './FileManagementSection'

/**
 * The two callbacks go to the file section; the remaining props are notices and are passed on to
 * the tab container.
 */
export type DebugTabProps = NoticeProps &
  Pick<WorldSettingsProps, 'onExportTemplate' | 'onClearPlayerData'>

const MAX_VERSION_LENGTH = 30

const dimensions = [
  { value: BiomeDimension.OVERWORLD, label: 'Overworld' },
  { value: BiomeDimension.UNDERWORLD, label: 'Underworld' },
]

/** For those who develop the game, in English only. */
export function DebugTab({ onExportTemplate, onClearPlayerData, ...notices }: DebugTabProps) {
  const isEditing = useWorldMode() === 'edit'
  // isEditing is a plain value and not a facet, so it has to be in the dependency list for the
  // result to follow it.
  const canManageFiles = useFacetMap(
    ({ platform }) => isEditing && isWindowsPlatform(platform),
    [isEditing],
    [useSharedFacet(deviceInformationFacet)],
  )
  // Named for the state that disables a control, since the controls take a disabled facet. This
  // one disables the version field until its switch is on.
  const hasNoVersion = useDebugSettings((settings) => !settings.enableGameVersionOverride)
  // This and the next facet are opposites: while the override is on, the default spawn switch is
  // disabled and the override's own dropdown is enabled.
  const isOneBiome = useDebugSettings((settings) => settings.isBiomeOverrideActive)
  const hasManyBiomes = useDebugSettings((settings) => !settings.isBiomeOverrideActive)
  // Either setting makes a chosen spawn biome pointless. With the default spawn off but the
  // override on, this is true and both the dimension and the biome are disabled; only when both
  // are off can they be used.
  const isSpawnGiven = useDebugSettings(
    (settings) => settings.defaultSpawnBiome || settings.isBiomeOverrideActive,
  )
  return (
    <WorldSettingsTabContainer {...notices} narrationText="Debug">
      <DeferredMount>
        <DebugSwitch name="flatUnderworld" title="Flat underworld" />
      </DeferredMount>
      <DeferredMount>
        <DebugSwitch name="enableGameVersionOverride" title="Enable game version override" />
      </DeferredMount>
      <DeferredMount>
        <GameVersion disabled={hasNoVersion} />
      </DeferredMount>
      <DeferredMount>
        <SectionHeader title="World biome settings" />
      </DeferredMount>
      <DeferredMount>
        <DebugSwitch
          name="defaultSpawnBiome"
          title="Default spawn biome"
          description="Using the default spawn biome will mean a random overworld spawn is selected"
          disabled={isOneBiome}
        />
      </DeferredMount>
      <DeferredMountWithCallback>
        <SpawnDimension disabled={isSpawnGiven} />
      </DeferredMountWithCallback>
      <DeferredMount>
        <SpawnBiome disabled={isSpawnGiven} />
      </DeferredMount>
      <DeferredMount>
        <DebugSwitch
          name="isBiomeOverrideActive"
          title="Biome override"
          description="Set the world to a selected biome. This will override the Spawn biome!"
        />
      </DeferredMount>
      <DeferredMount>
        <OnlyBiome disabled={hasManyBiomes} />
      </DeferredMount>
      <Mount when={canManageFiles}>
        <DeferredMount>
          <FileManagementSection
            onExportTemplate={onExportTemplate}
            onClearPlayerData={onClearPlayerData}
          />
        </DeferredMount>
      </Mount>
    </WorldSettingsTabContainer>
  )
}

/** The function has to do the same at every call: it is remembered. */
function useDebugSettings<T>(select: (settings: DebugSettingsFacet) => T) {
  // The empty dependency list keeps the first function. Selectors must therefore take what they
  // need from the settings they are given, as SpawnBiome does with spawnDimensionId; a prop
  // captured from outside would go stale.
  return useFacetMap(select, [], [useSharedFacet(debugSettingsFacet)])
}

/**
 * Generic over the name, so the value and setter get the type of that particular field, such as
 * text for the version and a number for a biome id.
 */
const useDebugSetting = <Name extends keyof DebugSettingsFacet>(name: Name) =>
  useSetting(useSharedFacet(debugSettingsFacet), name)

interface DebugSwitchProps {
  /**
   * Restricted to the on/off settings, because the value is handed to a Switch as it is.
   */
  name:
    'flatUnderworld' | 'enableGameVersionOverride' | 'defaultSpawnBiome' | 'isBiomeOverrideActive'
  title: string
  description?: string
  disabled?: Facet<boolean>
}

/**
 * Everything but the name is passed through to the Switch; the name alone decides which setting is
 * bound.
 */
function DebugSwitch({ name, ...props }: DebugSwitchProps) {
  const [value, change] = useDebugSetting(name)
  return <Switch {...props} value={value} onChange={change} />
}

interface DisabledProps {
  disabled: Facet<boolean>
}

function GameVersion({ disabled }: DisabledProps) {
  // The text is stored as typed. Only its length is limited here, to 30 characters; its form is
  // not checked.
  const [version, setVersion] = useDebugSetting('gameVersionOverride')
  return (
    <VanillaTextField
      label="Game version override"
      placeholder="0.0.0"
      maxLength={MAX_VERSION_LENGTH}
      value={version}
      onChange={setVersion}
      disabled={disabled}
    />
  )
}

function SpawnDimension({ disabled }: DisabledProps) {
  // Changing this also changes the list in SpawnBiome, which filters by the same setting. Like
  // other toggles mounted with a callback, it must report when its mounting is complete.
  const [dimension, setDimension] = useDebugSetting('spawnDimensionId')
  return (
    <Toggles
      title="Spawn dimension filter"
      options={dimensions}
      wrapToggleText
      value={dimension}
      onChange={setDimension}
      disabled={disabled}
      onMountComplete={useNotifyMountComplete()}
    />
  )
}

function SpawnBiome({ disabled }: DisabledProps) {
  // Stored and shown can differ. If biome 5 is stored and the dimension now offers only 8 and 9,
  // the dropdown shows 8; the setting itself changes only through setBiome. With no biomes for the
  // dimension the shown value is undefined.
  const [stored, setBiome] = useDebugSetting('spawnBiomeId')
  const biomes = useDebugSettings(({ allBiomes, spawnDimensionId }) =>
    filter(allBiomes, ({ dimension }) => dimension === spawnDimensionId),
  )
  // The other dimension may have been chosen since.
  const shown = useFacetMap(
    (biomes, stored) => (some(biomes, ({ id }) => id === stored) ? stored : biomes[0]?.id),
    [],
    [biomes, stored],
  )
  return (
    <BiomeDropdown
      label="Spawn biome"
      biomes={biomes}
      value={shown}
      onChange={setBiome}
      disabled={disabled}
    />
  )
}

function OnlyBiome({ disabled }: DisabledProps) {
  // Takes the biomes of both dimensions unfiltered, unlike SpawnBiome, as the dimension setting
  // concerns the spawn alone.
  const [biome, setBiome] = useDebugSetting('biomeOverrideId')
  return (
    <BiomeDropdown
      label="Biome override"
      description="Select biome to be used in the entire world"
      biomes={useDebugSettings(({ allBiomes }) => allBiomes)}
      value={biome}
      onChange={setBiome}
      disabled={disabled}
    />
  )
}

interface BiomeDropdownProps extends Pick<
  DropdownProps<number>,
  'label' | 'description' | 'onChange' | 'disabled'
> {
  /**
   * Typed as ArrayLike, which promises a length and indexes but no array methods. That is why map,
   * filter and some are imported as functions here.
   */
  biomes: Facet<ArrayLike<Biome>>
  value: Facet<number>
}

function BiomeDropdown({ biomes, ...props }: BiomeDropdownProps) {
  // Its panel grows in this element while the menu is open.
  const wrapperRef = useRef<HTMLDivElement>(null)
  // The dropdown works with ids, so what onChange delivers can be stored directly as the setting.
  const options = useFacetMap(
    (biomes) => map(biomes, ({ id, label }) => ({ value: id, label })),
    [],
    [biomes],
  )
  return (
    <div ref={wrapperRef}>
      <Dropdown {...props} options={options} wrapperRef={wrapperRef} />
    </div>
  )
}
