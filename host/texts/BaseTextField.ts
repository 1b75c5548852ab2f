/**
 * Holds the English texts of a text field. The hint puts a full stop after `%1`, so the label
 * should bring none. The words for edits are in small letters, to stand within a sentence.
 */
export default {
  'hbui.BaseTextField.select': 'Edit',
  'hbui.BaseTextField.deselect': 'Done',
  'hbui.BaseTextField.selected': 'Editing',
  'hbui.BaseTextField.hint': '%1. Type your text, then confirm.',
  'hbui.BaseTextField.addedNarration': 'added',
  'hbui.BaseTextField.removedNarration': 'removed',
  'hbui.BaseTextField.replacedNarration': 'replaced by',
  'hbui.BaseTextField.invalidNarration': 'not accepted',
}
