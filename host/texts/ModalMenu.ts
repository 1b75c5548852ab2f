/**
 * Names the kind of dialog that narration announces for a menu.
 */
export default {
  'hbui.ModalMenu.modalTypeHint': 'Menu',
}
