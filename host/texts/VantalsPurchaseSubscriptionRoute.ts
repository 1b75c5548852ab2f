/**
 * Supplies the texts for buying a subscription, for either plan or as a trial. Short price lines
 * have a fuller version for narration: with a price of 4.99, the banner shows '4.99 a month' and
 * the narration says 'It costs 4.99 a month'. The header has a trial wording but the banner
 * heading doesn't; the trial header names the larger plan, whose heading fits it. The length of
 * the trial, a month, is fixed in the text, while the price is filled in. Failure of the purchase
 * has its own title and body, which invite another try.
 */
export default {
  'hbui.VantalsPurchaseSubscriptionRoute.header.core': 'Get Vantals Core',
  'hbui.VantalsPurchaseSubscriptionRoute.header.plus': 'Get Vantals Plus',
  'hbui.VantalsPurchaseSubscriptionRoute.header.trial': 'Try Vantals Plus',
  'hbui.VantalsPurchaseSubscriptionRoute.select': 'Select',
  'hbui.VantalsPurchaseSubscriptionRoute.banner.heading.core': 'Vantals Core',
  'hbui.VantalsPurchaseSubscriptionRoute.banner.heading.plus': 'Vantals Plus',
  'hbui.VantalsPurchaseSubscriptionRoute.banner.subheading': '%1 a month',
  'hbui.VantalsPurchaseSubscriptionRoute.banner.subheading.narration': 'It costs %1 a month',
  'hbui.VantalsPurchaseSubscriptionRoute.banner.subheading.trial': 'Free for a month, then %1',
  'hbui.VantalsPurchaseSubscriptionRoute.banner.subheading.trial.narration':
    'It is free for a month, and then costs %1 a month',
  'hbui.VantalsPurchaseSubscriptionRoute.inputLabel': 'Name of your Vantal',
  'hbui.VantalsPurchaseSubscriptionRoute.inputPlaceholder': 'Vantal of %1',
  'hbui.VantalsPurchaseSubscriptionRoute.panelButton.title': 'Before you buy',
  'hbui.VantalsPurchaseSubscriptionRoute.panelButton.termsAndConditions': 'Terms of service',
  'hbui.VantalsPurchaseSubscriptionRoute.panelButton.privacyPolicy': 'Privacy policy',
  'hbui.VantalsPurchaseSubscriptionRoute.checkboxLabel':
    'I have read the terms and the privacy policy, and agree',
  'hbui.VantalsPurchaseSubscriptionRoute.heroButton.create': 'Buy for %1 a month',
  'hbui.VantalsPurchaseSubscriptionRoute.heroButton.trial': 'Start the free month',
  'hbui.VantalsPurchaseSubscriptionRoute.modals.purchaseInProgress': 'Buying your subscription',
  'hbui.VantalsPurchaseSubscriptionRoute.modals.failed.title': 'The purchase didn’t go through',
  'hbui.VantalsPurchaseSubscriptionRoute.modals.failed.body':
    'The store couldn’t complete the purchase. You can try again.',
  'hbui.VantalsPurchaseSubscriptionRoute.ErrorModals.close': 'Close',
  'hbui.VantalsPurchaseSubscriptionRoute.ErrorModals.select': 'Select',
}
