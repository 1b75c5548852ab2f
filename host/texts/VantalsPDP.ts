/**
 * Supplies the product page for hosted servers: an opening pitch, the benefits, and questions with
 * their answers. The answer about cost is split into three parts, of which only the second and
 * third have a slot for a price, one for each plan. Other terms are written straight into the
 * sentences, such as 18 months for downloading a world, or two friends on one plan and ten on the
 * other. They don't follow any setting, so a change of the offer has to be made in the text as
 * well. The general text block and the expanding answers have prefixes of their own.
 */
export default {
  'hbui.VantalsPDPScreen.title': 'Vantals',
  'hbui.VantalsPDPScreen.splash.title': 'A world that never closes',
  'hbui.VantalsPDPScreen.splash.text':
    'A Vantal is a world of your own that is always online. Your friends can play there whenever they like, even while you are asleep.',
  'hbui.VantalsPDPScreen.splash.tryFree': 'Try it for free',
  'hbui.VantalsPDPScreen.splash.buyNow': 'Choose a plan',

  'hbui.VantalsPDPScreen.promos.header': 'What you get',
  'hbui.VantalsPDPScreen.promos.persistent.title': 'Always open',
  'hbui.VantalsPDPScreen.promos.persistent.description':
    'The world goes on without you. Members come and go as they please.',
  'hbui.VantalsPDPScreen.promos.free.title': 'Members play for free',
  'hbui.VantalsPDPScreen.promos.free.description':
    'Only you need a subscription. Whoever you invite pays nothing.',
  'hbui.VantalsPDPScreen.promos.easy.title': 'Easy and safe',
  'hbui.VantalsPDPScreen.promos.easy.description':
    'You decide who may enter, and a copy of your world is always kept.',

  'hbui.VantalsPDPScreen.hero.content.header': 'More to play',
  'hbui.VantalsPDPScreen.hero.content.title': 'New things every month',
  'hbui.VantalsPDPScreen.hero.content.text':
    'Vantals Plus comes with worlds, skins and texture packs that you can use as long as you subscribe.',
  'hbui.VantalsPDPScreen.hero.perks.header': 'More to share',
  'hbui.VantalsPDPScreen.hero.perks.title': 'Stories of your world',
  'hbui.VantalsPDPScreen.hero.perks.text':
    'Members tell each other what has happened, with pictures, and see who has been there.',

  'hbui.VantalsPDPScreen.FAQ.header': 'Questions and answers',
  'hbui.VantalsPDPScreen.FAQ.Vantals.title': 'What is a Vantal?',
  'hbui.VantalsPDPScreen.FAQ.Vantals.description':
    'A world that we keep running for you, so that it is there at any time and on any device.',
  'hbui.VantalsPDPScreen.FAQ.PersonalServer.title': 'Do I need to set up a server?',
  'hbui.VantalsPDPScreen.FAQ.PersonalServer.description':
    'No. Choose a name, and your Vantal is ready. You can bring one of your worlds along.',
  'hbui.VantalsPDPScreen.FAQ.Cost.title': 'What does it cost?',
  'hbui.VantalsPDPScreen.FAQ.Cost.description1':
    'There are two plans. You pay each month, and can stop at any time.',
  'hbui.VantalsPDPScreen.FAQ.Cost.description2': 'Vantals Core costs %1 a month.',
  'hbui.VantalsPDPScreen.FAQ.Cost.description3': 'Vantals Plus costs %1 a month.',
  'hbui.VantalsPDPScreen.FAQ.Friends.title': 'Can friends on other devices join?',
  'hbui.VantalsPDPScreen.FAQ.Friends.description': 'Yes, from every device that this game runs on.',
  'hbui.VantalsPDPScreen.FAQ.Expiry.title': 'What happens when my subscription ends?',
  'hbui.VantalsPDPScreen.FAQ.Expiry.description':
    'Nobody can enter the world any more, but you can download it for 18 months.',
  'hbui.VantalsPDPScreen.FAQ.HowMany.title': 'How many can play together?',
  'hbui.VantalsPDPScreen.FAQ.HowMany.description':
    'You and two friends with Vantals Core, you and ten friends with Vantals Plus.',

  'hbui.Splash.role': 'Text block',
  'hbui.Splash.select': 'Select',

  'hbui.VantalsPDPFAQAccordion.enumeration': '%1 of %2',
  'hbui.VantalsPDPFAQAccordion.clickToExpand': 'Opens the answer',
  'hbui.VantalsPDPFAQAccordion.textBlock': 'Text block',
}
