/** Whether the player is typing, and a text field has the keyboard for itself. */
export const isKeyboardTaken = () => document.activeElement?.matches('input, textarea') === true
