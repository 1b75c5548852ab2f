/**
 * Maps localization keys to the short English labels that tag a world by mode or trait.
 */
export default {
  'hbui.WorldTag.unknown': 'Unknown',
  'hbui.WorldTag.survival': 'Survival',
  'hbui.WorldTag.creative': 'Creative',
  'hbui.WorldTag.adventure': 'Adventure',
  'hbui.WorldTag.experimental': 'Experimental',
  'hbui.WorldTag.hardcore': 'Hardcore',
  'hbui.WorldTag.lan': 'LAN',
}
