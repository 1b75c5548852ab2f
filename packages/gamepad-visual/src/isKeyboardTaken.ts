/** Whether an element has the keyboard for itself, as a text field does while the player types. */
export const isKeyboardTaken = () => document.activeElement !== document.body
