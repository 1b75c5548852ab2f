/**
 * Holds the English texts for choosing a place on a server for a world, and for the question
 * before an occupied one is overwritten. The order of the values differs between similar entries:
 * the number of the place is `%1` in `slotEnumeration` but `%2` in `slotButtonNarration`, where
 * the first value stands before “Button”. The hints tell an occupied place from an empty one. The
 * texts of the question have another prefix, `VantalsPreviews.ReplaceWorld`.
 */
export default {
  'hbui.ChooseSlotRoute.screen': '%1 . Screen',
  'hbui.ChooseSlotRoute.backHint': 'Leaves the choice',
  'hbui.ChooseSlotRoute.select': 'Select',
  'hbui.ChooseSlotRoute.chooseSlotHeader': 'Choose a place on %1',
  'hbui.ChooseSlotRoute.noSlotsErrorTitle': 'The worlds of this server can’t be reached',
  'hbui.ChooseSlotRoute.noSlotsErrorMessage': 'Check your connection and try again.',
  'hbui.ChooseSlotRoute.noSlotsErrorButton': 'Try again',
  'hbui.ChooseSlotRoute.slotEnumeration': 'Place %1 . %2',
  'hbui.ChooseSlotRoute.slotButtonNarration': '%1 . Button . Place %2 . %3',
  'hbui.ChooseSlotRoute.slotHint': 'Your world would replace the one here',
  'hbui.ChooseSlotRoute.emptySlotHint': 'There is no world here',

  'hbui.VantalsPreviews.ReplaceWorld.title': 'Replace this world?',
  'hbui.VantalsPreviews.ReplaceWorld.message':
    'There is a world in this place already. Your world takes its place, and the old one is gone for good.',
  'hbui.VantalsPreviews.ReplaceWorld.confirm': 'Replace it',
  'hbui.VantalsPreviews.ReplaceWorld.cancel': 'Keep it',
  'hbui.VantalsPreviews.ReplaceWorld.select': 'Select',
}
