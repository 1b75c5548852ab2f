export default {
  'hbui.RenderDistanceWarningRoute.title': 'You see very far',
  'hbui.RenderDistanceWarningRoute.body1':
    'With the render distance that you have set the game may run slowly on this device.',
  'hbui.RenderDistanceWarningRoute.body2': 'You can change it in the settings at any time.',
  'hbui.RenderDistanceWarningRoute.useRecommendedSettingsButton': 'Use the recommended distance:',
  'hbui.RenderDistanceWarningRoute.useCurrentSettingsButton': 'Keep mine:',
  'hbui.RenderDistanceWarningRoute.chunksPluralCaption': '%1 chunks',
  'hbui.RenderDistanceWarningRoute.chunksSingularCaption': '%1 chunk',
  'hbui.RenderDistanceWarningRoute.confirmInputLegend': 'Select',
}
