/**
 * Maps localization keys to the English words of the code section in the settings of a world.
 */
export default {
  'hbui.CreateNewWorld.scriptingCoding.settingsTitle': 'Code',
  'hbui.CreateNewWorld.scriptingCoding.narrationComponentTypeSectionHeader': 'Section',
  'hbui.CreateNewWorld.scriptingCoding.codeBuilderTitle': 'Code builder',
  'hbui.CreateNewWorld.scriptingCoding.codeBuilderDescription':
    'Players can write programs that build and move in this world.',
}
