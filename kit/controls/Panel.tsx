/*
 * Shows panels in four roles, two without an action, three elevated icon buttons and a bare
 * border. A single isOn facet serves all that can be pressed, so pressing one panel or icon
 * changes the description in all four role panels at once.
 */
import { SemanticRoleProvider, type Role } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import {
  Border,
  MaybeIcon,
  Panel,
  PanelDescription,
  PanelLabel,
  Pressable,
} from '@pallix/ui-internal'
import { IconSettings } from '@pallix/ui-icons'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * With satisfies, an unknown role fails to compile. Each role is also the key, label and narration
 * of its panel.
 */
const roles = ['neutral', 'neutral20', 'neutral80', 'paper'] satisfies Role[]

export default function Panels() {
  const [isOn, setIsOn] = useFacetState(false)
  // Mapped once here and passed to each panel as a facet, so the four share one text.
  const state = useFacetMap((isOn) => (isOn ? 'It is on now.' : 'It can be pressed.'), [], [isOn])
  // The updater works from the current value, so one function can serve the four panels and the
  // three icon buttons alike.
  const turn = () => setIsOn((isOn) => !isOn)
  return (
    <Ground>
      <div className={styles.narrow}>
        {roles.map((role) => (
          <Panel key={role} role={role} onClick={turn} narrationText={role} inputLegend="Turn">
            <PanelLabel>{`A panel in ${role}`}</PanelLabel>
            <PanelDescription>{state}</PanelDescription>
          </Panel>
        ))}
        <Panel>
          <PanelLabel disabled>Nothing to press</PanelLabel>
          <PanelDescription disabled>This one is only ground for others.</PanelDescription>
        </Panel>
        <Panel compact border>
          <PanelLabel>Compact, with a border</PanelLabel>
        </Panel>
      </div>
      <div className={styles.row}>
        {(['secondary', 'neutral80', 'primary'] satisfies Role[]).map((role) => (
          <Pressable
            key={role}
            variant={role}
            isElevated
            height={4}
            onClick={turn}
            narrationText="Settings"
            focusStateOnElevatedFace={role === 'primary'}
          >
            <SemanticRoleProvider role={role}>
              <MaybeIcon icon={IconSettings} />
            </SemanticRoleProvider>
          </Pressable>
        ))}
        <fast-div style={{ position: 'relative', padding: '1.2rem' }}>
          <Border role="neutral" />
          <Typography type="body">Bordered</Typography>
        </fast-div>
      </div>
    </Ground>
  )
}
