/**
 * Supplies the texts for choosing one of three touch control schemes. Each scheme has a short
 * label and an info text that explains how to move, look or act with it. The info texts name
 * concrete gestures and the side of the screen a control is on, so they have to change together
 * with the layout they describe; otherwise players choose by a wrong description.
 */
export default {
  'hbui.TouchControlSelectionRoute.header': 'Touch controls',
  'hbui.TouchControlSelectionRoute.title': 'How do you want to play?',
  'hbui.TouchControlSelectionRoute.touchLabel': 'Touch',
  'hbui.TouchControlSelectionRoute.classicLabel': 'Classic',
  'hbui.TouchControlSelectionRoute.crosshairLabel': 'Crosshair',
  'hbui.TouchControlSelectionRoute.touchInfo':
    'Tap what you want to reach, and drag anywhere to look around. A stick on the left moves you.',
  'hbui.TouchControlSelectionRoute.classicInfo':
    'Arrows on the left move you. Tap to build, hold to dig.',
  'hbui.TouchControlSelectionRoute.crosshairInfo':
    'Aim with the crosshair in the middle, and act with the buttons on the right. A stick on the left moves you.',
  'hbui.TouchControlSelectionRoute.selected': 'Selected',
  'hbui.TouchControlSelectionRoute.select': 'Play this way',
}
