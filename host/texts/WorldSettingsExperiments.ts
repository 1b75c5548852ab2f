/**
 * Words the experiments section and the warning shown before one is switched on. Experiments fall
 * into three groups, for gameplay, creators and internal tests, each with a title and a
 * description. The warning is cut into three parts that build on each other: the risk to the
 * world, the loss of achievements, the advice to keep a copy. Part 2 says "in it" and means the
 * world named in part 1, so it can't stand first or alone. Cancel and confirm each have an input
 * legend with the same words as the button, and both should be edited together so that they keep
 * matching.
 */
export default {
  'hbui.CreateNewWorld.experimentalFeatures.gameplayTitle': 'Gameplay',
  'hbui.CreateNewWorld.experimentalFeatures.gameplayDescription':
    'Parts of the game that are still being made.',
  'hbui.CreateNewWorld.experimentalFeatures.addOnCreatorsTitle': 'For creators',
  'hbui.CreateNewWorld.experimentalFeatures.addOnCreatorsDescription':
    'What packs can do with them switched on may change at any time.',
  'hbui.CreateNewWorld.experimentalFeatures.internalTestsTitle': 'Internal tests',
  'hbui.CreateNewWorld.experimentalFeatures.internalTestsDescription':
    'For those who develop the game.',
  'hbui.CreateNewWorld.experimentalFeatures.narrationComponentTypeSectionHeader': 'Section',
  'hbui.CreateNewWorld.experimentalFeatures.sectionEnumeration': '%1 of %2',

  'hbui.CreateNewWorld.experimentalFeatures.activateExperimentsConfirmationTitle':
    'Switch on an experiment?',
  'hbui.CreateNewWorld.experimentalFeatures.activateExperimentsConfirmationDescriptionPart1':
    'Experiments are not finished. A world that uses them can break, or be lost with the next version.',
  'hbui.CreateNewWorld.experimentalFeatures.activateExperimentsConfirmationDescriptionPart2':
    'Nobody can earn achievements in it.',
  'hbui.CreateNewWorld.experimentalFeatures.activateExperimentsConfirmationDescriptionPart3':
    'Keep a copy of every world that matters to you.',
  'hbui.CreateNewWorld.experimentalFeatures.activateExperimentsConfirmationCancel': 'Leave it off',
  'hbui.CreateNewWorld.experimentalFeatures.activateExperimentsConfirmationCancelInputLegend':
    'Leave it off',
  'hbui.CreateNewWorld.experimentalFeatures.activateExperimentsConfirm': 'Switch it on',
  'hbui.CreateNewWorld.experimentalFeatures.activateExperimentsConfirmationConfirmInputLegend':
    'Switch it on',

  'hbui.CreateNewWorld.experimentalFeatures.underConstruction.title':
    'Experiments of stored worlds are on their way',
}
