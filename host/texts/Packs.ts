/**
 * Words the management of a world's packs: activating, removing, ordering, and what each list says
 * when it is empty. An empty list has different texts for owning no packs and for having activated
 * them all, so the caller must tell these apart. Higher packs win, so moving one from place 3 to
 * place 1 lets it override the others; narration reports this as "Pack now at place 1". Pointer
 * and gamepad have separate reordering hints, because one drags and the other picks up and puts
 * down. Resource and behaviour packs repeat some sentences under separate keys.
 */
export default {
  'hbui.PackTabs.activeTabButtonLabel': 'Active',
  'hbui.PackTabs.availableTabButtonLabel': 'Available',

  'hbui.CreateNewWorld.resourcePacks.activateNarrationFirstPack':
    'Pack activated. You find it among the active packs, where you can also change its place',
  'hbui.CreateNewWorld.resourcePacks.activateNarration': 'Pack activated',
  'hbui.CreateNewWorld.resourcePacks.removeNarration': 'Pack removed from this world',
  'hbui.CreateNewWorld.resourcePacks.sharedPacksTitle': 'Only packs of this world',
  'hbui.CreateNewWorld.resourcePacks.sharedPacksDescription':
    'Everybody in this world sees the packs below, without your global ones.',
  'hbui.CreateNewWorld.resourcePacks.sharedPacksDeactivatingGlobalPacks':
    'Your global packs are switched off in this world',
  'hbui.CreateNewWorld.resourcePacks.sharedPacksActivatingGlobalPacks':
    'Your global packs are switched on in this world',
  'hbui.CreateNewWorld.resourcePacks.globalPacksDeactivatedSnackbarMessage':
    'Your global packs are switched off in this world',

  'hbui.CreateNewWorld.resourcePacks.localPacksListHeader': 'In this world',
  'hbui.CreateNewWorld.resourcePacks.narrationActiveLocalPacksHeader': 'Packs in this world',
  'hbui.CreateNewWorld.resourcePacks.emptyLocalActivePacksMessageTitle': 'No packs yet',
  'hbui.CreateNewWorld.resourcePacks.emptyLocalActivePacksMessageDescription':
    'Activate packs from the list of available ones to change how this world looks and sounds.',
  'hbui.CreateNewWorld.resourcePacks.packPriorityInfoMessage':
    'Packs above win over those below. Drag them to change their order.',
  'hbui.CreateNewWorld.resourcePacks.changesDisabledMessage':
    'The template of this world keeps its packs as they are.',
  'hbui.CreateNewWorld.resourcePacks.globalPacksListHeader': 'In all your worlds',
  'hbui.CreateNewWorld.resourcePacks.narrationGlobalPacksHeader': 'Global packs',
  'hbui.CreateNewWorld.resourcePacks.globalPacksInfoMessage':
    'You choose your global packs in the settings of the game.',
  'hbui.CreateNewWorld.resourcePacks.globalOrvanePackTitle': 'Orvane Blocks',
  'hbui.CreateNewWorld.resourcePacks.globalOrvanePackDescription':
    'The look that the game comes with. It shows wherever no other pack has something else.',

  'hbui.CreateNewWorld.resourcePacks.inactivePacksAccordionHeader': 'Your packs',
  'hbui.CreateNewWorld.resourcePacks.inactivePacksAccordionHint':
    'Open to see the packs that you can activate',
  'hbui.CreateNewWorld.resourcePacks.inactivePacksOnExpandAccordionHint':
    'Go down for the packs that you can activate',
  'hbui.CreateNewWorld.resourcePacks.activatedAllPacksMessageTitle': 'All packs are active',
  'hbui.CreateNewWorld.resourcePacks.activatedAllPacksMessageDescription':
    'This world uses every pack that you have.',
  'hbui.CreateNewWorld.resourcePacks.userOwnsNoPacksMessageTitle': 'You have no packs yet',
  'hbui.CreateNewWorld.resourcePacks.userOwnsNoMessageDescription':
    'Packs change how your worlds look and sound. The store has many of them.',
  'hbui.CreateNewWorld.resourcePacks.trovelPacksAccordionHeader': 'Trovel packs',
  'hbui.CreateNewWorld.resourcePacks.trovelPacksAccordionHint':
    'Open to see the packs that come with your subscription',
  'hbui.CreateNewWorld.resourcePacks.trovelPacksOnExpandAccordionHint':
    'Go down for the packs that come with your subscription',
  'hbui.CreateNewWorld.resourcePacks.trovelPacksEmptyTitle': 'No more packs',
  'hbui.CreateNewWorld.resourcePacks.trovelPacksEmptyBody':
    'This world uses every pack that comes with your subscription.',
  'hbui.CreateNewWorld.resourcePacks.getMorePacksButtonTitle': 'Get more packs',
  'hbui.CreateNewWorld.resourcePacks.getMorePacksButtonBody':
    'Visit the store for new looks and sounds',
  'hbui.CreateNewWorld.resourcePacks.getMorePacksButtonInputLegend': 'Open the store',
  'hbui.CreateNewWorld.resourcePacks.narrationComponentTypeMarketplaceButton': 'Store button',

  'hbui.CreateNewWorld.behaviorPacks.noPacksAvailableTitle': 'No behaviour packs yet',
  'hbui.CreateNewWorld.behaviorPacks.noPacksAvailableBody':
    'Behaviour packs change what happens in a world. Those that you get appear here.',
  'hbui.CreateNewWorld.behaviorPacks.emptyLocalActivePacksMessageTitle': 'No packs yet',
  'hbui.CreateNewWorld.behaviorPacks.emptyLocalActivePacksMessageDescription':
    'Activate packs from the list of available ones to change what happens in this world.',
  'hbui.CreateNewWorld.behaviorPacks.packPriorityInfoMessage':
    'Packs above win over those below. Drag them to change their order.',
  'hbui.CreateNewWorld.behaviorPacks.changesDisabledMessage':
    'The template of this world keeps its packs as they are.',
  'hbui.CreateNewWorld.behaviorPacks.activatedAllPacksMessageTitle': 'All packs are active',
  'hbui.CreateNewWorld.behaviorPacks.activatedAllPacksMessageDescription':
    'This world uses every behaviour pack that you have.',

  'hbui.PackListItem.dragInputLegendText': 'Move',
  'hbui.PackListItem.dropInputLegendText': 'Put down',
  'hbui.PackListItem.expandDescriptionInputLegend': 'Show description',
  'hbui.PackListItem.collapseDescriptionInputLegend': 'Hide description',
  'hbui.PackListItem.settingsButtonText': 'Settings',
  'hbui.PackListItem.removeButtonText': 'Remove',
  'hbui.PackListItem.detailsButtonText': 'Details',
  'hbui.PackListItem.activateButtonText': 'Activate',
  'hbui.PackListItem.descriptionMarketplaceLink': 'See it in the store',
  'hbui.PackListItem.descriptionTechnicalDetailsLink': 'Technical details',

  'hbui.PackListItem.errorPackMissingDependencies': 'Needs other packs',
  'hbui.PackListItem.errorPackNotCompatible': 'Not for this device',
  'hbui.PackListItem.errorPackNotCompatibleMemory': 'Needs more memory',
  'hbui.PackListItem.errorPackNotCompatibleRayTracing': 'Needs ray tracing',
  'hbui.PackListItem.errorPackAccess': 'Files cannot be opened',
  'hbui.PackListItem.errorPackUnsupportedFormat': 'Unknown format',
  'hbui.PackListItem.errorPackReading': 'Files cannot be read',
  'hbui.PackListItem.errorPackIncompatibleVersion': 'For another version',
  'hbui.PackListItem.errorPackIncomplete': 'Parts are missing',

  'hbui.PackListItem.narrationComponentType': 'Pack',
  'hbui.PackListItem.narrationListLengthContext': '%1 of %2',
  'hbui.PackListItem.narrationDeactivatedState': 'Switched off',
  'hbui.PackListItem.narrationPackDescription': 'Description',
  'hbui.PackListItem.narrationAccordion': 'Section',
  'hbui.PackListItem.narrationExpanded': 'Open',
  'hbui.PackListItem.narrationExpandedHint': 'Go down to hear the description',
  'hbui.PackListItem.narrationCollapsed': 'Closed',
  'hbui.PackListItem.narrationExpandHint':
    'Open to hear the description. Go to the side for what you can do with this pack',
  'hbui.PackListItem.narrationExpandHintNoButtons': 'Open to hear the description',
  'hbui.PackListItem.narrationSettingsButton': 'Pack settings . Button',
  'hbui.PackListItem.narrationRemoveButton': 'Remove pack from this world . Button',
  'hbui.PackListItem.narrationDetailsButton': 'Technical details . Button',
  'hbui.PackListItem.narrationActivateButton': 'Activate pack in this world . Button',
  'hbui.PackListItem.narrationReorderPack': 'Move pack',
  'hbui.PackListItem.narrationPackRank': 'Place %1',
  'hbui.PackListItem.narrationButton': 'Button',
  'hbui.PackListItem.narrationReorderPointerHint': 'Hold and drag to move the pack up or down',
  'hbui.PackListItem.narrationReorderGamepadHint': 'Press to pick the pack up',
  'hbui.PackListItem.narrationMultiplePacksHint': 'Packs above win over those below',
  'hbui.PackListItem.narrationReorderPointerDraggingHint': 'Drag up or down, and let go',
  'hbui.PackListItem.narrationReorderGamepadDraggingHint':
    'Go up or down, and press to put the pack down',
  'hbui.PackListItem.narrationReorderPointerChangeConfirmation': 'Over place %1',
  'hbui.PackListItem.narrationReorderGamepadChangeConfirmation': 'Place %1',
  'hbui.PackListItem.narrationReorderComplete': 'Pack now at place %1',
}
