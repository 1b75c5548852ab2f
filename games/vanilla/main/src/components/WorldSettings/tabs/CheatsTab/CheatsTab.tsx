/*
 * Lays out the cheats tab: the main switch, the daylight cycle, a list of on/off rules and the
 * random tick speed. The settings below the main switch share one disabled facet and one cheats
 * record, so turning cheats on in CheatsEnabledSwitch unlocks them through that record. In a
 * hardcore world they show fixed values instead of the stored ones. A schools build has its own
 * header, no main switch and one rule fewer. Parts are mounted through deferred mounts, in the
 * order in which they stand here.
 */
import { DeferredMount, DeferredMountWithCallback } from '@pallix/deferred-mount'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { SectionHeader, Switch, Typography } from '@pallix/ui'
import { Panel, PanelDescription } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { isTuviBuildSelector, useLocalization } from '@vanilla/engine'
import { HardcoreModeMessageTab } from '../../../Notifications'
import { useSetting } from '../../useSetting'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'
import { CheatsEnabledSwitch } from './CheatsEnabledSwitch'
import { DaylightCycleToggles } from './DaylightCycleToggles'
import type { CheatSettingProps, CheatsTabProps } from './props'
import { RandomTickSpeedSetting } from './RandomTickSpeedSetting'

/**
 * Describes one on/off rule as data, so that a single RuleSwitch can draw them all. The field must
 * be a boolean member of the cheats record, and the text must have both a Title and a Description
 * key among the translations.
 */
interface Rule {
  field:
    | 'keepInventory'
    | 'mobSpawning'
    | 'mobGriefing'
    | 'entitiesDropLoot'
    | 'weather'
    | 'commandBlocks'
    | 'tuvioEdition'
  /** What its keys begin with. */
  text: string
  /** What it is in a hardcore world, whatever is stored. */
  isOnInHardcore: boolean
}

/**
 * The order here is the order on screen. The text can differ from the field: keepInventory looks
 * up '.inventoryTitle' and '.inventoryDescription'.
 */
const rules: readonly Rule[] = [
  { field: 'keepInventory', text: 'inventory', isOnInHardcore: false },
  { field: 'mobSpawning', text: 'mobSpawning', isOnInHardcore: true },
  { field: 'mobGriefing', text: 'mobGriefing', isOnInHardcore: true },
  { field: 'entitiesDropLoot', text: 'entitiesDropLoot', isOnInHardcore: true },
  { field: 'weather', text: 'weather', isOnInHardcore: true },
  { field: 'commandBlocks', text: 'commandBlocks', isOnInHardcore: true },
]

/** The schools edition has this anyway. */
const schoolsRule: Rule = { field: 'tuvioEdition', text: 'tuvio', isOnInHardcore: false }

/** What makes a world easier, and switches off achievements. */
export function CheatsTab(props: CheatsTabProps) {
  const { t } = useLocalization('CreateNewWorld.cheats')
  const { t: tMenu } = useLocalization('CreateNewWorldSideMenu')
  const { cheatsData, isLockedTemplate, isHardcoreMode, achievementsDisabledMessages } = props
  // Strict comparison with true turns everything else, such as a facet that has no value yet, into
  // the ordinary build.
  const isTuviBuild = useFacetUnwrap(useSharedFacet(isTuviBuildSelector)) === true
  // One reason is enough to disable the rules. With cheats on in an unlocked world that is
  // hardcore, this gives false || false || true, so they are disabled.
  const areRulesDisabled = useFacetMap(
    ({ cheatsEnabled }, isLocked, isHardcore) => !cheatsEnabled || isLocked || isHardcore,
    [],
    [cheatsData, isLockedTemplate, isHardcoreMode],
  )
  // Undefined outside hardcore mode, so the container is given no hardcore message to show for
  // this tab.
  const messageTab = useFacetMap(
    (isHardcore) => (isHardcore ? HardcoreModeMessageTab.CHEATS_TAB : undefined),
    [],
    [isHardcoreMode],
  )
  // Spread into the daylight cycle, the rules and the tick speed, so they cannot disagree about
  // when they are disabled.
  const common = { cheatsData, isHardcoreMode, disabled: areRulesDisabled }

  return (
    <WorldSettingsTabContainer
      {...props}
      narrationText={tMenu('.cheatsTabLabel')}
      hardcoreModeMessageTab={messageTab}
    >
      {!isTuviBuild && (
        <DeferredMount>
          <CheatsEnabledSwitch
            cheatsData={cheatsData}
            isLockedTemplate={isLockedTemplate}
            achievementsDisabledMessages={achievementsDisabledMessages}
            isHardcoreMode={isHardcoreMode}
          />
        </DeferredMount>
      )}
      <NarrationContext
        text={joinNarration(
          t('.settingsTitle'),
          ...(isTuviBuild
            ? [t('.settingsDescription.1'), t('.settingsDescription.2')]
            : [t('.narrationComponentTypeSectionHeader')]),
        )}
      >
        <DeferredMount>
          {isTuviBuild ? <SchoolsHeader /> : <SectionHeader title={t('.settingsTitle')} />}
        </DeferredMount>
        <DeferredMountWithCallback>
          <DaylightCycleToggles {...common} />
        </DeferredMountWithCallback>
        {[...rules, ...(isTuviBuild ? [] : [schoolsRule])].map((rule) => (
          <DeferredMount key={rule.field}>
            <RuleSwitch {...common} {...rule} />
          </DeferredMount>
        ))}
        <DeferredMount>
          <RandomTickSpeedSetting {...common} />
        </DeferredMount>
      </NarrationContext>
    </WorldSettingsTabContainer>
  )
}

/** There is no switch for cheats above it: schools always have them. */
function SchoolsHeader() {
  const { t } = useLocalization('CreateNewWorld.cheats')
  return (
    <Panel compact>
      <Spacing size={3} />
      <Typography type="sectionHeader">{t('.settingsTitle')}</Typography>
      <PanelDescription>{t('.settingsDescription.1')}</PanelDescription>
      <PanelDescription>{t('.settingsDescription.2')}</PanelDescription>
      <Spacing size={3} />
    </Panel>
  )
}

/**
 * Draws one rule from its data. The hardcore value affects only what is shown: with mobSpawning
 * stored as false the switch still reads on in a hardcore world, and the stored false appears
 * again if the mode is turned off.
 */
function RuleSwitch({
  cheatsData,
  isHardcoreMode,
  disabled,
  field,
  text,
  isOnInHardcore,
}: CheatSettingProps & Rule) {
  const { t } = useLocalization('CreateNewWorld.cheats')
  // The setting's facet and its setter both come from the same field name, so the switch writes to
  // the field it reads.
  const [stored, change] = useSetting(cheatsData, field)
  return (
    <Switch
      title={t(`.${text}Title`)}
      description={t(`.${text}Description`)}
      value={useFacetMap(
        (stored, isHardcore) => (isHardcore ? isOnInHardcore : stored),
        [isOnInHardcore],
        [stored, isHardcoreMode],
      )}
      onChange={change}
      disabled={disabled}
      disabledNarrationSuffix={t('.settingDisabledHint')}
    />
  )
}
