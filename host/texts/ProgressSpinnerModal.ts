export default {
  'hbui.ProgressSpinnerModal.title': 'One moment, please',
}
