export default {
  'hbui.QuickWorldCreationRoute.Mode.title': 'What Do You Feel Like?',
  'hbui.QuickWorldCreationRoute.Mode.survivalTitle': 'Survival',
  'hbui.QuickWorldCreationRoute.Mode.survivalDescription':
    'Gather, craft, and see the next morning.',
  'hbui.QuickWorldCreationRoute.Mode.survivalInputLegend': 'Survive',
  'hbui.QuickWorldCreationRoute.Mode.creativeTitle': 'Creative',
  'hbui.QuickWorldCreationRoute.Mode.creativeDescription':
    'Every block there is, and nothing to fear.',
  'hbui.QuickWorldCreationRoute.Mode.creativeInputLegend': 'Create',

  'hbui.QuickWorldCreationRoute.Difficulty.title': 'How Hard Shall It Be?',
  'hbui.QuickWorldCreationRoute.Difficulty.peacefulTitle': 'Peaceful',
  'hbui.QuickWorldCreationRoute.Difficulty.peacefulDescription': 'No monsters and no hunger.',
  'hbui.QuickWorldCreationRoute.Difficulty.easyTitle': 'Easy',
  'hbui.QuickWorldCreationRoute.Difficulty.easyDescription':
    'Monsters come at night, but don’t hit hard.',
  'hbui.QuickWorldCreationRoute.Difficulty.normalTitle': 'Normal',
  'hbui.QuickWorldCreationRoute.Difficulty.normalDescription': 'Be home before it gets dark.',
  'hbui.QuickWorldCreationRoute.Difficulty.hardTitle': 'Hard',
  'hbui.QuickWorldCreationRoute.Difficulty.hardDescription': 'Every night may be your last.',
  'hbui.QuickWorldCreationRoute.Difficulty.createInputLegend': 'Create',

  'hbui.GuidedCreateWorldRoute.title': 'Create Your World',

  'hbui.Common.narration.roles.button': 'Button',
  'hbui.Common.narration.position': '%1 of %2',
}
