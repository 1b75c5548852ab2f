/**
 * Supplies the texts for choosing a seed from a list, under one prefix for the screen and another
 * for the single card. They cover waiting for the seeds, using one, and the case where none can be
 * loaded. The error text promises that a seed can still be typed by hand, so it depends on that
 * staying possible.
 */
export default {
  'hbui.SeedTemplatesRoute.title': 'Choose a Seed',
  'hbui.SeedTemplatesRoute.selectTemplateInputLegend': 'Use this seed',
  'hbui.SeedTemplatesRoute.narration.loadingMessage': 'The seeds are on their way',
  'hbui.SeedTemplatesRoute.errorMessageTitle': 'No seeds have come up',
  'hbui.SeedTemplatesRoute.errorMessageBody':
    'They can’t be loaded now. You can still type a seed of your own.',
  'hbui.SeedTemplatesRoute.errorBackButtonText': 'Back to your world',
  'hbui.SeedTemplatesRoute.errorBackButtonInputLegend': 'Go back',
  'hbui.SeedTemplateCard.narrationSuffix': 'Uses this seed for your world',
}
