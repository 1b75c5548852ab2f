/** "§" and a letter or digit inside game text, which change how the text after them is drawn. */
export const CODE_RESET = '§r'
/** The text after it is shown as dots. */
export const OBFUSCATED_CODE = '§k'
/**
 * The renderer drops this code and the italic one without starting a new run, so "§lBo§old"
 * becomes the single text node "Bold".
 */
export const CODE_BOLD = '§l'
export const CODE_ITALIC = '§o'

/**
 * The renderer puts the foreground into a span's text colour and the background into its text
 * shadow.
 */
export interface CodeColor {
  foreground: string
  /** Colour of the text's shadow. */
  background: string
}

/**
 * Keys are whole codes, sign included, and in lower case, because the renderer splits text at "§"
 * followed by 0-9 or a-z. For "§c" it finds #FF5555. A pair without an entry gives undefined and
 * is then checked against the reset, hiding, bold and italic codes; what is left stays in the
 * text. The colour is looked up before those checks, so an entry for "§k" would start a coloured
 * run instead of hiding text.
 */
export const colors: Readonly<Partial<Record<string, CodeColor>>> = {
  '§0': { foreground: '#000000', background: '#000000' },
  '§1': { foreground: '#0000AA', background: '#00002A' },
  '§2': { foreground: '#00AA00', background: '#002A00' },
  '§3': { foreground: '#00AAAA', background: '#002A2A' },
  '§4': { foreground: '#AA0000', background: '#2A0000' },
  '§5': { foreground: '#AA00AA', background: '#2A002A' },
  '§6': { foreground: '#FFAA00', background: '#402A00' },
  '§7': { foreground: '#AAAAAA', background: '#2A2A2A' },
  '§8': { foreground: '#555555', background: '#151515' },
  '§9': { foreground: '#5555FF', background: '#15153F' },
  '§a': { foreground: '#55FF55', background: '#153F15' },
  '§b': { foreground: '#55FFFF', background: '#153F3F' },
  '§c': { foreground: '#FF5555', background: '#3F1515' },
  '§d': { foreground: '#FF55FF', background: '#3F153F' },
  '§e': { foreground: '#FFFF55', background: '#3F3F15' },
  '§f': { foreground: '#FFFFFF', background: '#3F3F3F' },
  '§g': { foreground: '#DDD605', background: '#373501' },
  '§h': { foreground: '#E3D4D1', background: '#383534' },
  '§i': { foreground: '#CECACA', background: '#333232' },
  '§j': { foreground: '#443A3B', background: '#110E0E' },
  '§m': { foreground: '#971607', background: '#250501' },
  '§n': { foreground: '#B4684D', background: '#2D1A13' },
  '§p': { foreground: '#DEB12D', background: '#372C0B' },
  '§q': { foreground: '#47A036', background: '#04280D' },
  '§s': { foreground: '#2CBAA8', background: '#0B2E2A' },
  '§t': { foreground: '#21497B', background: '#08121E' },
  '§u': { foreground: '#9A5CC6', background: '#261731' },
}
