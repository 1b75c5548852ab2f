/**
 * Supplies the waiting, error and preview dialogs for hosted servers. The loading messages are
 * single lines for different stages, while each kind of error has a title and a message and shares
 * the labels for closing and selecting. The dialogs for making a test server come in beta and
 * preview wordings, told apart by the last part of the key; even the identical 'Not now' is stored
 * for both, so a key can be formed with either suffix. The dialog about a missing subscription
 * varies only its message this way: its title has no suffix, and adding one would find no entry.
 * None of these texts has a slot for a value.
 */
export default {
  'hbui.Vantals.LoadingModals.fetchingSubscriptionInformation': 'Looking up your subscriptions',
  'hbui.Vantals.LoadingModals.fetchingVantalInformation': 'Looking up your hosted servers',
  'hbui.Vantals.LoadingModals.creatingVantal': 'Making your hosted server',
  'hbui.Vantals.LoadingModals.activatingSlot': 'Getting the world ready',
  'hbui.Vantals.LoadingModals.loading': 'One moment',
  'hbui.Vantals.LoadingModals.contactingVantals': 'Contacting the hosted servers',

  'hbui.Vantals.ErrorModals.CannotContactVantals.title': 'The hosted servers can’t be reached',
  'hbui.Vantals.ErrorModals.CannotContactVantals.message':
    'Check your connection and try again in a while.',
  'hbui.Vantals.ErrorModals.somethingWentWrong.title': 'Something went wrong',
  'hbui.Vantals.ErrorModals.somethingWentWrong.message': 'Try again in a while.',
  'hbui.Vantals.ErrorModals.postingCommentFailed.title': 'Your comment wasn’t posted',
  'hbui.Vantals.ErrorModals.postingCommentFailed.message':
    'Check your connection and send it again.',
  'hbui.Vantals.ErrorModals.rateLimitError.title': 'Not so fast',
  'hbui.Vantals.ErrorModals.rateLimitError.message':
    'You have done this many times in a row. Wait a while, then try again.',
  'hbui.Vantals.ErrorModals.close': 'Close',
  'hbui.Vantals.ErrorModals.select': 'Select',

  'hbui.VantalsPreviews.create.titleAndButtonLabel.beta': 'Make a beta server',
  'hbui.VantalsPreviews.create.titleAndButtonLabel.preview': 'Make a preview server',
  'hbui.VantalsPreviews.create.message.beta':
    'Your subscription comes with a server for the beta. Worlds on it are kept apart from those of the released game.',
  'hbui.VantalsPreviews.create.message.preview':
    'Your subscription comes with a server for previews. Worlds on it are kept apart from those of the released game.',
  'hbui.VantalsPreviews.create.cancel.beta': 'Not now',
  'hbui.VantalsPreviews.create.cancel.preview': 'Not now',
  'hbui.VantalsPreviews.create.select': 'Select',

  'hbui.VantalsPreviews.SubscriptionNeeded.title': 'You need a subscription first',
  'hbui.VantalsPreviews.SubscriptionNeeded.message.beta':
    'A beta server comes with a subscription to hosted servers. Subscribe in the released game, then come back.',
  'hbui.VantalsPreviews.SubscriptionNeeded.message.preview':
    'A preview server comes with a subscription to hosted servers. Subscribe in the released game, then come back.',
  'hbui.VantalsPreviews.SubscriptionNeeded.close': 'Close',
  'hbui.VantalsPreviews.SubscriptionNeeded.select': 'Select',
}
