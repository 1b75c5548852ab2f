/*
 * Puts a drawer with developer tools at the right edge of a screen. The screen itself is rendered
 * through a function child that receives the controls, so it decides what opens the drawer. One
 * facet holds the open state for the drawer, its panel and the screen. Each name in the options
 * becomes a tool, and each tool gets the means to close the drawer when it is done.
 */
import { useMemo } from 'react'
import { useLocalization } from '@pallix/localization'
import type { InheritableRole } from '@pallix/semantic-tokens'
import { Divider, Drawer, Typography } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetState } from '@pallix/vessa'
import type { DebugDrawerProps } from '@vanilla/ui'
import { DrawerPanel } from '../DrawerPanel'
import { CreateTestWorldTool } from './CreateTestWorldTool'

/**
 * Maps the option names to their components. A new option needs its entry here, since the lookup
 * below has no fallback.
 */
const tools = { 'create-test-world': CreateTestWorldTool }

/** What developers use on a screen, in a panel over it. Its texts are for them alone, and in English. */
export function DebugDrawer({
  children,
  options,
  role,
}: DebugDrawerProps & { role?: InheritableRole }) {
  const { t } = useLocalization('DebugDrawer')
  const { t: tClose } = useLocalization('TitleBar.Buttons.Close')
  const [isOpen, setIsOpen] = useFacetState(false)
  // Memoized so that the screen gets the same object as long as the facet and its setter stay the
  // same. The open state is passed as a facet, not as a value, so whoever needs it has to
  // subscribe or unwrap it.
  const controls = useMemo(
    () => ({
      // Works from the current state rather than one captured at render, so two toggles in a row
      // cancel each other out.
      toggleDebugDrawer: () => setIsOpen((isOpen) => !isOpen),
      openDebugDrawer: () => setIsOpen(true),
      closeDebugDrawer: () => setIsOpen(false),
      isDebugDrawerOpen: isOpen,
    }),
    [isOpen, setIsOpen],
  )
  // Used for the overlay, the panel's close action and the tools, so they all close the drawer in
  // the same way as the screen can.
  const { closeDebugDrawer } = controls
  return (
    <Drawer
      anchor={Drawer.Anchor.Right}
      isOpen={isOpen}
      onOverlayClick={closeDebugDrawer}
      drawerContent={
        <DrawerPanel
          title="Developer Tools"
          narration="Developer Tools"
          isOpen={isOpen}
          onClose={closeDebugDrawer}
          closeLegend={tClose('.inputLegend')}
          closeButtonAlias="debug-close-btn"
          closeButtonHint={t('.closeButtonNarrationHint')}
          role={role}
        >
          <ScrollView delegateFocusFromMemory>
            {/* Styles of its own would be delivered. */}
            <div style={{ padding: '1.6rem' }}>
              <Typography type="captionLong" align="center">
                These tools are only available in developer builds and they are contextual to each
                screen.
              </Typography>
              {options.map((option) => {
                // Held under a capital letter because JSX takes lower-case names for HTML
                // elements.
                const Tool = tools[option]
                return (
                  <div key={option}>
                    <Spacing size={6} />
                    <Divider />
                    <Spacing size={6} />
                    <Tool closeDrawer={closeDebugDrawer} />
                  </div>
                )
              })}
            </div>
          </ScrollView>
        </DrawerPanel>
      }
    >
      {children(controls)}
    </Drawer>
  )
}
