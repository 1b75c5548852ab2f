/*
 * Lays out the button glyphs size by size: for each size one row of gamepad buttons per platform,
 * then one row of keyboard keys. The gamepad rows are built alike and differ only in the platform
 * that the context around them provides, so a glyph gets its button and size as props but not its
 * platform.
 */
import { Platform, platformContext } from '@pallix/device-information'
import { INPUT_LEGEND_BUTTONS, KeyboardKey } from '@pallix/gamepad-visual'
import { ButtonIcon, type ButtonIconTheme } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { createStaticFacet } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * The context takes a facet, not a bare platform, so each one is wrapped once when the module
 * loads.
 */
const platforms = [Platform.ZENTRO, Platform.PS4, Platform.PS5, Platform.NX_TV].map((platform) =>
  createStaticFacet(platform),
)
/**
 * A numeric enum object also maps its numbers back to names; the filter drops those names and
 * keeps the key codes.
 */
const keys = Object.values(KeyboardKey).filter((key) => typeof key === 'number')
const sizes = ['light', 'small', 'large'] satisfies ButtonIconTheme[]

/** The glyphs of each gamepad and of the keyboard, in their three sizes. */
export default function ButtonIcons() {
  return (
    <Ground>
      <ScrollView>
        {sizes.map((size) => [
          ...platforms.map((platform, index) => (
            <platformContext.Provider key={`${size} ${index}`} value={platform}>
              <div className={styles.wrapping}>
                {INPUT_LEGEND_BUTTONS.map((button) => (
                  <ButtonIcon.Gamepad key={button} button={button} theme={size} />
                ))}
              </div>
            </platformContext.Provider>
          )),
          <div key={size} className={styles.wrapping}>
            {keys.map((key) => (
              <ButtonIcon.Keyboard key={key} keyCode={key} theme={size} />
            ))}
          </div>,
        ])}
      </ScrollView>
    </Ground>
  )
}
