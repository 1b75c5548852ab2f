export default {
  'hbui.ProfanityWarningModalRoute.title': 'Not these words, please',
  'hbui.ProfanityWarningModalRoute.body':
    'Other players may read this text, and it holds a word that our filter does not allow. Please choose another one.',
  'hbui.ProfanityWarningModalRoute.close': 'OK',
}
