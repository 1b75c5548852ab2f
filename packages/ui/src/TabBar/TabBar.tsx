import { useIsFocusInputAvailable } from '@pallix/device-information'
import { useLocalization } from '@pallix/localization'
import { NarrationContext, useNarrateText } from '@pallix/narrator'
import { useSemanticSounds, type InheritableRole } from '@pallix/semantic-tokens'
import { useSoundEffectTrigger } from '@pallix/sound-effect'
import {
  Map,
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetWrap,
  usePropMap,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { useRef } from 'react'
import { BumperShortcuts } from './BumperShortcuts'
import { getFocusAlias } from './getFocusAlias'
import { Tab, type TabBarItem } from './Tab'
import styles from './TabBar.module.css'

export interface TabBarProps {
  tabs: FacetProp<readonly TabBarItem[]>
  /** The selected tab's value. */
  value: FacetProp<string>
  /** Asks for another tab; the bar shows it once `value` says so. */
  onChange: (value: string, usingGamepadShortcut: boolean) => void
  /** Tells the aliases of these tabs from those of other bars on the page. */
  gamepadAliasNamespace: string
  /**
   * Whether the screen around is shown, or about to be. Before that its tabs can't change, and a press
   * does nothing.
   */
  isActive?: FacetProp<boolean>
  /** What the tabs are about, spoken before them. */
  narrationTitle?: FacetProp<string | undefined>
  /** Lets the bumpers go through the tabs, from anywhere in the container around the bar. */
  enableGamepadShortcuts?: FacetProp<boolean | undefined>
  onTabHoveredSoundEffect?: FacetProp<string | undefined>
  /** Takes the place of the role's own sound for a change. */
  onTabPressedSoundEffect?: FacetProp<string | undefined>
  isCondensed?: FacetProp<boolean | undefined>
  /** Whose sound a change makes; it does not colour the tabs. */
  role?: FacetProp<InheritableRole>
}

/** The row of tabs above what they switch. */
export function TabBar({
  tabs,
  value,
  onChange,
  gamepadAliasNamespace,
  isActive = true,
  narrationTitle,
  enableGamepadShortcuts = false,
  onTabHoveredSoundEffect,
  onTabPressedSoundEffect,
  isCondensed = false,
  role = 'neutral',
}: TabBarProps) {
  const { t } = useLocalization('TabBar')
  const play = useSoundEffectTrigger()
  const { narrateText } = useNarrateText()
  const selectedNodeId = useRef<number>()
  const sounds = useSemanticSounds()
  const tabList = useFacetWrap(tabs)
  const selectedValue = useFacetWrap(value)
  const count = useFacetMap((tabs) => tabs.length, [], [tabList])

  const requestChange = useFacetCallback(
    (current, role, sound, isActive) => (next: string, usingGamepadShortcut: boolean) => {
      if (!isActive) return
      if (!usingGamepadShortcut) narrateText(t('.selected'))
      if (next === current) return
      play(sound ?? sounds[role].toggle)
      onChange(next, usingGamepadShortcut)
    },
    [narrateText, t, play, sounds, onChange],
    [
      selectedValue,
      useFacetWrap(role),
      useFacetWrap(onTabPressedSoundEffect),
      useFacetWrap(isActive),
    ],
  )
  const hasShortcuts = usePropMap(
    (isEnabled, isAvailable) => isEnabled === true && isAvailable,
    [],
    [enableGamepadShortcuts, useIsFocusInputAvailable()],
  )
  return (
    <NarrationContext
      text={usePropMap((title) => t('.narrationGroup', [title ?? '']), [t], [narrationTitle])}
    >
      <fast-div
        className={usePropMap(
          (isCondensed) => clsx(styles.bar, isCondensed && styles.condensed),
          [],
          [isCondensed],
        )}
      >
        <Map array={tabList}>
          {(tab, index) => (
            <Tab
              tab={tab}
              index={index}
              count={count}
              selectedValue={selectedValue}
              selectedNodeId={selectedNodeId}
              aliasNamespace={gamepadAliasNamespace}
              hoverSound={onTabHoveredSoundEffect}
              requestChange={requestChange}
            />
          )}
        </Map>
        <Mount when={hasShortcuts}>
          <BumperShortcuts
            tabs={tabList}
            selectedValue={selectedValue}
            requestChange={requestChange}
          />
        </Mount>
      </fast-div>
    </NarrationContext>
  )
}

TabBar.getFocusAlias = getFocusAlias
